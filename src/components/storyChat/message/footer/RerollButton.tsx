/*
 * Shows the reroll icon while the message can still take another version, and leaves the request
 * to onPressReroll from the message context.
 */
import RotateCw from "lucide-react-native/icons/rotate-cw";
import { Pressable } from "@/components/common/design/Pressable";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { MESSAGE_GROUP_MAX_LENGTH } from "@/features/storyChat/constants";
import {
  useEpisodeChatMessageAction,
  useEpisodeChatMessageState,
} from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { getEndingStatus } from "@/features/storyChat/endings";

/** Asks for another version of the newest answer. */
export function RerollButton() {
  const { message, messageGroupLength, hasSituationImage, showSocketAction } = useEpisodeChatMessageState();
  const { onPressReroll } = useEpisodeChatMessageAction();
  const { isEndingGenerated } = getEndingStatus(message.endingInfo);
  const isFull = messageGroupLength >= MESSAGE_GROUP_MAX_LENGTH;
  // Any one of these hides the button: an ending already generated, a full group, a situation
  // image, or no socket action. With a limit of 10, the tenth version is the last.
  if (isEndingGenerated || isFull || hasSituationImage || !showSocketAction) return null;
  return (
    <Pressable role="button" accessibilityLabel="다른 답변 받기" onPress={onPressReroll} hitSlop={10}>
      <ThemedIcon color="lineGray2" width={18} height={18}>
        <RotateCw />
      </ThemedIcon>
    </Pressable>
  );
}
