/*
 * Shows a notice with two separate press targets, the sentence that leads to the operation policy
 * and the button that closes it. Both hand the character id to the parent. The notice doesn't hide
 * itself, so it stays until the parent stops rendering it.
 */
import X from "lucide-react-native/icons/x";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo, type TypoProps } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop, layout } from "@/components/common/layouts/layout";

type Props = {
  /**
   * `MyContentListItem` fills this with the work's `sourceId`.
   */
  characterId: string;
  onPressAlert: (characterId: string) => void;
  /**
   * In `MyContentListItem` the notice goes away once `adultAlertBlocked` becomes true, so the
   * handler has to lead to that.
   */
  onClose: (characterId: string) => void;
};

/**
 * Used by the sentence and by the underlined words nested in it, so that they differ in the
 * underline alone.
 */
const text: TypoProps = { size: "xs", leading: "paragraph", weight: "medium" };

/** Stands under a story that the moderators have moved to sensitive content, until its author closes it. */
export const MyCharacterAdultTransitionAlert = ({ characterId, onPressAlert, onClose }: Props) => (
  <HStack bgColor="primaryForeground" borderRadius={8} p={12} gap={12} alignItems="flex-start">
    <Pressable
      accessibilityRole="link"
      pressedEffect
      onPress={() => onPressAlert(characterId)}
      style={layout.flex}
    >
      <Typo {...text}>
        {"위 작품이 "}
        <Typo {...text} textDecorationLine="underline">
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
