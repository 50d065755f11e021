import { useRef } from "react";
import { InputActionButtonView } from "@/components/chat/input/InputButtons";
import {
  type EpisodeChatStreamingStatus,
  isAnswering,
} from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { useModelMainColor } from "./useModelMainColor";

type Props = {
  isAutoPlay: boolean;
  isDisabled: boolean;
  streamingStatus: EpisodeChatStreamingStatus;
  onPress: () => void;
};

const DOUBLE_TAP_MS = 500;

/** The room's one button: sends, lets the story go on, or stops it. */
export function InputActionButton({ streamingStatus, onPress, ...props }: Props) {
  const modelMainColor = useModelMainColor();
  const pressedAt = useRef(Number.NEGATIVE_INFINITY);
  return (
    <InputActionButtonView
      {...props}
      modelMainColor={modelMainColor}
      showStopIcon={isAnswering(streamingStatus)}
      onPress={() => {
        // The second tap on "send" finds an empty input: it would stop the answer or ask for another.
        if (props.isAutoPlay && Date.now() - pressedAt.current < DOUBLE_TAP_MS) return;
        pressedAt.current = Date.now();
        onPress();
      }}
    />
  );
}
