import type { ReactNode } from "react";
import { View } from "react-native";

type Props = { isStreaming: boolean; minStreamingHeight: number; children: ReactNode };

/** An answer being written has its whole place from the start: its first lines stand still while they are read. */
export const LastStreamingMinHeightContainer = ({ isStreaming, minStreamingHeight, children }: Props) => (
  <View style={isStreaming && { minHeight: minStreamingHeight }}>{children}</View>
);
