import { View } from "react-native";
import { getInertProps } from "@/components/common/layers/LayerContext";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { InputBlockOverlay } from "./InputBlockOverlay";
import { useEpisodeChatInput } from "./useEpisodeChatInput";
import { WritingArea, type WritingAreaProps } from "./WritingArea";

/** Where the reader writes the next message, and changes an earlier one. */
export function EpisodeChatInput(props: WritingAreaProps) {
  const { characterInfo } = useEpisodeChatDataState();
  const { onPressSafetySetting } = useEpisodeChatInput();
  return (
    <View>
      <View {...getInertProps(characterInfo.isProhibited)}>
        <WritingArea {...props} />
      </View>
      {characterInfo.isProhibited && (
        <InputBlockOverlay {...characterInfo} onPressSafetySetting={onPressSafetySetting} />
      )}
    </View>
  );
}
