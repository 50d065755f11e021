/*
 * Draws the two notices that can sit below a work in its author's list: one for a restricted work,
 * one for a story converted to sensitive content. The restriction notice words itself by the
 * moderation status and leaves its release button to useContentRequestRelease, which reads the
 * request status through a query. The other notice keeps no state and only reports a press or a
 * close with the id it was given. Closed ids live in a store, which the hook at the end reads and
 * whose add action it hands out.
 */
import X from "lucide-react-native/icons/x";
import { Button } from "@/components/common/design/Button";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo, type TypoProps } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop, layout } from "@/components/common/layouts/layout";
import type { ModerationInfo, MyContentItem } from "@/features/myContent/records";
import { getSanctionTexts } from "@/features/myContent/sanctions";
import { useAdultTransitionAlertStore } from "@/features/myContent/useAdultTransitionAlertStore";
import { useContentRequestRelease } from "./MyContentBlockedInfoBottomSheet";

type MyContentBlockedAlertProps = {
  content: MyContentItem;
  blockedInfo?: ModerationInfo;
  onPressBlockedInfo: () => void;
  onPressOperationPolicy: () => void;
};

const BUTTON_WIDTH = 76;
/**
 * Keyed by content.type. A type without an entry becomes "작품" in the alert, so the sentence still
 * reads whole.
 */
const TYPE_NAMES: Record<string, string> = { character: "캐릭터", story: "스토리" };

/** Shown below a restricted work in its author's list. */
export function MyContentBlockedAlert({
  content,
  blockedInfo,
  onPressBlockedInfo,
  onPressOperationPolicy,
}: MyContentBlockedAlertProps) {
  // Until the status has loaded, alreadyAppeared is undefined and the button is enabled. An early
  // press is still handled correctly, because the handler waits for the status before it opens the
  // request screen.
  const release = useContentRequestRelease(content);
  // Without blockedInfo this passes undefined, so getSanctionTexts must return texts for a missing
  // status too.
  const texts = getSanctionTexts(blockedInfo?.moderationStatus);
  return (
    <VStack bgColor="accent" borderRadius={8} p={12} gap={8}>
      <Pressable accessibilityRole="link" pressedEffect onPress={onPressOperationPolicy}>
        <Typo size="xs" leading="paragraph" weight="medium">
          <Typo size="xs" leading="paragraph" weight="medium" textDecorationLine="underline">
            운영 정책
          </Typo>
          {"에 의해 "}
          <Typo size="xs" leading="paragraph" weight="medium" fontColor="brandStroke">
            {texts.getAlert(TYPE_NAMES[content.type] ?? "작품")}
          </Typo>
        </Typo>
      </Pressable>
      <HStack gap={8} justifyContent="flex-end">
        <Button
          size="small"
          width={BUTTON_WIDTH}
          variant="secondary"
          label="사유 안내"
          onPress={onPressBlockedInfo}
        />
        <Button
          size="small"
          width={BUTTON_WIDTH}
          label={texts.action}
          disabled={release.alreadyAppeared}
          onPress={release.handleRequestReleaseCharacter}
          onPressDisabled={release.handleAlreadyRequestedReleaseCharacter}
        />
      </HStack>
    </VStack>
  );
}

type MyCharacterAdultTransitionAlertProps = {
  /**
   * The list passes the work's sourceId here, and onClose hands the same value back. A check for
   * closed alerts must therefore use the sourceId as well, not _id.
   */
  characterId: string;
  onPressAlert: (characterId: string) => void;
  onClose: (characterId: string) => void;
};

/**
 * Shared by the outer and the nested text, so that the underlined words keep the size and line
 * height of their sentence.
 */
const textProps: TypoProps = { size: "xs", leading: "paragraph", weight: "medium" };

/** Shown below a story that moderators marked as sensitive, until the author closes the alert. */
export const MyCharacterAdultTransitionAlert = ({
  characterId,
  onPressAlert,
  onClose,
}: MyCharacterAdultTransitionAlertProps) => (
  <HStack bgColor="primaryForeground" borderRadius={8} p={12} gap={12} alignItems="flex-start">
    <Pressable
      accessibilityRole="link"
      pressedEffect
      onPress={() => onPressAlert(characterId)}
      style={layout.flex}
    >
      <Typo {...textProps}>
        {"위 작품이 "}
        <Typo {...textProps} textDecorationLine="underline">
          운영 정책
        </Typo>
        {"에 의해\n민감한 콘텐츠로 전환되었어요"}
      </Typo>
    </Pressable>
    <ThemedIcon.Pressable
      width={20}
      color="lineGray2"
      hitSlop={hitSlop.medium}
      accessibilityRole="button"
      accessibilityLabel="알림 닫기"
      onPress={() => onClose(characterId)}
    >
      <X />
    </ThemedIcon.Pressable>
  </HStack>
);

/** The alerts about sensitive content that the author has closed. */
export function useAdultTransitionAlert() {
  const closedIds = useAdultTransitionAlertStore(({ blockedCharacterIds }) => blockedCharacterIds);
  return {
    // While the store has no list, no id counts as closed and the alert shows. With ["a"] stored,
    // "a" gives true and "b" gives false.
    isAlertBlockedForCharacter: (id: string) => closedIds?.includes(id) ?? false,
    onPressCloseAdultAlert: useAdultTransitionAlertStore(
      ({ addBlockedCharacterId }) => addBlockedCharacterId,
    ),
  };
}
