import { type RefObject, useLayoutEffect, useRef } from "react";
import { StyleSheet, type TextInputContentSizeChangeEvent } from "react-native";
import type { TextInputProps } from "./TextInputProps";

type Field = HTMLInputElement | HTMLTextAreaElement;

const growsByItself = () => globalThis.CSS?.supports?.("field-sizing", "content") ?? false;

/** For browsers that keep a field's height whatever stands in it. */
function fitHeight(field: Field) {
  const box = field.parentElement?.style;
  const { minHeight = "" } = box ?? {};
  // Holds the place meanwhile, or the page around it would jump.
  box?.setProperty("min-height", `${field.parentElement?.offsetHeight}px`);
  field.style.height = "0";
  field.style.height = `${field.scrollHeight}px`;
  box?.setProperty("min-height", minHeight);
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
    if (!multiline || !field) return;
    if (!growsByItself() && StyleSheet.flatten(style)?.height === undefined) fitHeight(field);
    if (!onContentSizeChange) return;
    const contentSize = { width: field.scrollWidth, height: field.scrollHeight };
    if (contentSize.width === last.current.width && contentSize.height === last.current.height) return;
    last.current = contentSize;
    onContentSizeChange({ nativeEvent: { contentSize } } as TextInputContentSizeChangeEvent);
  });
}
