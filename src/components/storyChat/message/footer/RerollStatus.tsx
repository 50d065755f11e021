/*
 * Shows the position of the selected version within its group and opens the comparison sheet
 * through the message context when pressed.
 */
import ChevronsUpDown from "lucide-react-native/icons/chevrons-up-down";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import {
  useEpisodeChatMessageAction,
  useEpisodeChatMessageState,
} from "@/features/storyChat/contexts/EpisodeChatMessageContext";

/** Which version of the answer is on screen; leads to the others. */
export function RerollStatus() {
  const { messageGroupLength, selectedIndex, hasSituationImage, showSocketAction } =
    useEpisodeChatMessageState();
  const { onPressShowRerollBottomSheet } = useEpisodeChatMessageAction();
  // The button needs at least two versions, since one has nothing beside it.
  if (messageGroupLength <= 1 || hasSituationImage || !showSocketAction) return null;
  // Index 0 is the newest version but carries the highest number: with four versions, index 0
  // reads 4/4 and index 3 reads 1/4.
  return (
    <Pressable role="button" pressedEffect onPress={onPressShowRerollBottomSheet} hitSlop={8}>
      <HStack alignItems="center">
        <Typo size="sm" weight="medium" fontColor="lineGray2">
          {`답변 비교 ${messageGroupLength - selectedIndex}/${messageGroupLength}`}
        </Typo>
        <ThemedIcon color="lineGray2" width={20} height={20}>
          <ChevronsUpDown size={16} />
        </ThemedIcon>
      </HStack>
    </Pressable>
  );
}
