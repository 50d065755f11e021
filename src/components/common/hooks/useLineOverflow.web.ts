import { useState } from "react";
import type { LayoutChangeEvent } from "react-native";

/** Browsers don't report lines, so their number is computed from the text's height. */
export function useLineOverflow(limit: number) {
  const [isOverflow, setIsOverflow] = useState(false);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { target } = nativeEvent as unknown as { target?: HTMLElement };
    if (!target) return;
    const style = getComputedStyle(target);
    // `lineHeight` can be "normal".
    const lineHeight = Number.parseFloat(style.lineHeight) || 1.2 * Number.parseFloat(style.fontSize);
    if (lineHeight > 0 && nativeEvent.layout.height > (limit + 0.5) * lineHeight) setIsOverflow(true);
  };
  return { isOverflow, textProps: { onLayout } };
}
