import { useState } from "react";
import type { LayoutChangeEvent } from "react-native";

/** Browsers don't report lines: the text's height tells their number. */
export function useLineOverflow(limit: number) {
  const [isOverflow, setIsOverflow] = useState(false);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { target } = nativeEvent as unknown as { target?: HTMLElement };
    const lineHeight = target ? Number.parseFloat(getComputedStyle(target).lineHeight) : 0;
    if (lineHeight > 0 && nativeEvent.layout.height > (limit + 0.5) * lineHeight) setIsOverflow(true);
  };
  return { isOverflow, textProps: { onLayout } };
}
