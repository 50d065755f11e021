import { useLayoutEffect, useRef, useState } from "react";
import type { LayoutChangeEvent, View } from "react-native";

/** The width of a view, known before it is first shown. */
export function useMeasuredWidth() {
  const ref = useRef<View>(null);
  const [width, setWidth] = useState<number>();
  useLayoutEffect(() => {
    // Phones and browsers give an element the same field; the types know of the browser's only.
    const element = ref.current as unknown as HTMLElement | null;
    if (element?.offsetWidth) setWidth(element.offsetWidth);
  }, []);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width);
  return { ref, width, onLayout };
}
