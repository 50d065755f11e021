import { useState } from "react";
import type { TextLayoutEvent } from "react-native";

/**
 * Whether a text needs more than `limit` lines. Spread `textProps` into it, and set `numberOfLines` only then:
 * a truncated text doesn't report its full length.
 */
export function useLineOverflow(limit: number) {
  const [isOverflow, setIsOverflow] = useState(false);
  const onTextLayout = ({ nativeEvent }: TextLayoutEvent) => {
    if (nativeEvent.lines.length > limit) setIsOverflow(true);
  };
  return { isOverflow, textProps: { onTextLayout } };
}
