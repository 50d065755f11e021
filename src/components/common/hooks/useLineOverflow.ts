import { useState } from "react";
import type { TextLayoutEvent } from "react-native";

/**
 * Whether a text needs more than `limit` lines: spread `textProps` into it, and cut it to that many once it does.
 * It is measured whole first, since a text that is cut doesn't tell how long it would be.
 */
export function useLineOverflow(limit: number) {
  const [isOverflow, setIsOverflow] = useState(false);
  const onTextLayout = ({ nativeEvent }: TextLayoutEvent) => {
    if (nativeEvent.lines.length > limit) setIsOverflow(true);
  };
  return { isOverflow, textProps: { onTextLayout } };
}
