import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";

type Props = {
  /** The turn is the newest answer. */
  isFirst: boolean;
  /** Nothing stands under it. */
  isLast: boolean;
  /** It has the room that it is written into. */
  isStreaming: boolean;
  minStreamingHeight: number;
  /** The next turn is on its way. */
  isNextComing: boolean;
  onHeightChange: (height: number) => void;
  children: ReactNode;
};

const styles = StyleSheet.create({
  turn: { paddingBottom: 18 },
  // The list's free end. Outside its rows the list would lose count of it while it follows a text.
  last: { paddingBottom: 58 },
});

/**
 * An answer being written has its whole place from the start: its first lines stand still while they are read. And
 * it gives up the place of what stood under it only when the next turn has taken its own, so that nothing jumps.
 */
export function LastStreamingMinHeightContainer({
  isFirst,
  isLast,
  isStreaming,
  minStreamingHeight,
  isNextComing,
  onHeightChange,
  children,
}: Props) {
  const [height, setHeight] = useState(0);
  if (!isFirst && !isNextComing && height > 0) setHeight(0);
  const minHeight = Math.max(isStreaming ? minStreamingHeight : 0, isNextComing ? height : 0);
  return (
    <View
      style={[styles.turn, isLast && styles.last, { minHeight }]}
      onLayout={({ nativeEvent: { layout } }) => {
        onHeightChange(layout.height);
        if (isFirst && !isNextComing) setHeight(layout.height);
      }}
    >
      {children}
    </View>
  );
}
