/*
 * Wraps a turn with space below it and, while it streams, a minimum height.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

type Props = {
  /** Nothing stands under the turn. */
  isLast: boolean;
  isStreaming: boolean;
  minStreamingHeight: number;
  children: ReactNode;
};

const styles = StyleSheet.create({
  turn: { paddingBottom: 18 },
  last: { paddingBottom: 58 },
});

/**
 * Later styles win: a last turn gets 58 below it, not 18 + 58.
 */
export const LastStreamingMinHeightContainer = ({
  isLast,
  isStreaming,
  minStreamingHeight,
  children,
}: Props) => (
  <View style={[styles.turn, isLast && styles.last, isStreaming && { minHeight: minStreamingHeight }]}>
    {children}
  </View>
);
