import type { ReactNode } from "react";
import { View, type ViewProps } from "react-native";
import { getInertProps } from "@/components/common/layers/LayerContext";
import {
  EpisodeChatStreamingStatus,
  useEpisodeChatSocketState,
} from "@/features/storyChat/contexts/EpisodeChatSocketContext";

type Props = Pick<ViewProps, "style" | "onLayout"> & { children: ReactNode };

/** Invisible while the room opens or answers, but laid out: the texts around it must not move. */
export function ReadyRoomOnly({ style, ...props }: Props) {
  const isReady = useEpisodeChatSocketState().streamingStatus === EpisodeChatStreamingStatus.READY;
  return (
    <View
      {...props}
      {...getInertProps(!isReady)}
      style={[style, !isReady && { opacity: 0, pointerEvents: "none" }]}
    />
  );
}
