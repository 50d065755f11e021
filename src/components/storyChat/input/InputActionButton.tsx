import { InputActionButtonView } from "@/components/chat/input/InputActionButtonView";
import { EpisodeChatStreamingStatus } from "@/features/storyChat/enums";
import { useModelMainColor } from "./useModelMainColor";

type Props = {
  isAutoPlay: boolean;
  isTyped: boolean;
  isDisabled: boolean;
  streamingStatus: EpisodeChatStreamingStatus;
  onPress: () => void;
};

const { LOADING, STREAMING } = EpisodeChatStreamingStatus;

/** The room's one button: sends, lets the story go on, or stops it. */
export function InputActionButton({ streamingStatus, ...props }: Props) {
  const modelMainColor = useModelMainColor();
  return (
    <InputActionButtonView
      {...props}
      modelMainColor={modelMainColor}
      showStopIcon={streamingStatus === LOADING || streamingStatus === STREAMING}
    />
  );
}
