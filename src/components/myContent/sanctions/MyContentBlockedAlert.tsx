/*
 * Renders the notice for a sanctioned work: a link to the operation policy, one button for the
 * reason and one for the author's answer. The wording follows the moderation status through
 * getSanctionTexts, while the release hook supplies both the state and the press handlers of the
 * answer button. What the link and the reason button lead to is left to the parent's callbacks.
 */
import { Button } from "@/components/common/design/Button";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import type { ModerationInfo, MyContentItem } from "@/features/myContent/records";
import { getSanctionTexts } from "@/features/myContent/sanctions";
import { useContentRequestRelease } from "./useContentRequestRelease";

type Props = {
  content: MyContentItem;
  blockedInfo?: ModerationInfo;
  onPressBlockedInfo: () => void;
  onPressOperationPolicy: () => void;
};

const BUTTON_WIDTH = 76;
/**
 * Keyed by plain string, so a content type without an entry gives undefined at run time, and the
 * alert then falls back to the general word for a work.
 */
const KINDS: Record<string, string> = { character: "캐릭터", story: "스토리" };

/** Stands under a sanctioned work in its author's list. */
export function MyContentBlockedAlert({
  content,
  blockedInfo,
  onPressBlockedInfo,
  onPressOperationPolicy,
}: Props) {
  // While the query is loading, alreadyAppeared is undefined and the button stays enabled; the
  // press handler then waits for the answer itself.
  const release = useContentRequestRelease(content);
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
            {texts.getAlert(KINDS[content.type] ?? "작품")}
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
