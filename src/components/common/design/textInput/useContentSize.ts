import { type RefObject, useLayoutEffect, useRef } from "react";
import { StyleSheet, type TextInputContentSizeChangeEvent } from "react-native";
import type { TextInputProps } from "./TextInputProps";

type Field = HTMLInputElement | HTMLTextAreaElement;

const growsByItself = () => globalThis.CSS?.supports?.("field-sizing", "content") ?? false;

/** How high the text is, also in a field that is given more room. */
function measureText(field: Field): number {
  const own = field.style.cssText;
  const box = field.parentElement;
  const { minHeight = "" } = box?.style ?? {};
  // Holds the place meanwhile, or the page around it would jump.
  box?.style.setProperty("min-height", `${box.offsetHeight}px`);
  field.style.cssText += `;flex:none;width:${field.offsetWidth}px;height:0;min-height:0`;
  const { scrollHeight } = field;
  field.style.cssText = own;
  box?.style.setProperty("min-height", minHeight);
  return scrollHeight;
}

/** A field of several lines is as high as its text, and says when that changes. */
export function useContentSize(
  ref: RefObject<Field | null>,
  {
    multiline,
    style,
    onContentSizeChange,
  }: Pick<TextInputProps, "multiline" | "style" | "onContentSizeChange">,
) {
  const last = useRef({ width: 0, height: 0 });
  useLayoutEffect(() => {
    const field = ref.current;
    const mustGrow = !growsByItself() && StyleSheet.flatten(style)?.height === undefined;
    if (!multiline || !field || !(mustGrow || onContentSizeChange)) return;
    const contentSize = { width: field.clientWidth, height: measureText(field) };
    if (mustGrow) field.style.height = `${contentSize.height}px`;
    if (contentSize.width === last.current.width && contentSize.height === last.current.height) return;
    last.current = contentSize;
    onContentSizeChange?.({ nativeEvent: { contentSize } } as TextInputContentSizeChangeEvent);
  });
}
