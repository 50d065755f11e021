/*
 * Wraps content that may be seen and used only while the room's streaming status is READY.
 */
import type { ReactNode } from "react";
import { View, type ViewProps } from "react-native";
import { getInertProps } from "@/components/common/layers/LayerContext";
import {
  EpisodeChatStreamingStatus,
  useEpisodeChatSocketState,
} from "@/features/storyChat/contexts/EpisodeChatSocketContext";

type Props = Pick<ViewProps, "style" | "onLayout"> & { children: ReactNode };

/** Hidden while the room loads or answers, but keeps its space. */
export function VisibleWhenReady({ style, ...props }: Props) {
  // The inert props and the hiding style come after the caller's own, so a caller can't override
  // them while the room is busy.
  const isReady = useEpisodeChatSocketState().streamingStatus === EpisodeChatStreamingStatus.READY;
  return (
    <View
      {...props}
      {...getInertProps(!isReady)}
      style={[style, !isReady && { opacity: 0, pointerEvents: "none" }]}
    />
  );
}
