import { type RefObject, useEffect, useEffectEvent, useLayoutEffect, useRef } from "react";
import { StyleSheet, type TextInputContentSizeChangeEvent } from "react-native";
import type { TextInputProps } from "./TextInputProps";

type Field = HTMLInputElement | HTMLTextAreaElement;

const growsByItself = () => globalThis.CSS?.supports?.("field-sizing", "content") ?? false;

/** The text's height, without the field's own minimum. */
function measureText(field: Field): number {
  const own = field.style.cssText;
  const box = field.parentElement;
  const { minHeight = "" } = box?.style ?? {};
  // Keeps the page from jumping while the field is measured.
  box?.style.setProperty("min-height", `${box.offsetHeight}px`);
  field.style.cssText += `;flex:none;width:${field.offsetWidth}px;height:0;min-height:0`;
  const { scrollHeight } = field;
  field.style.cssText = own;
  box?.style.setProperty("min-height", minHeight);
  return scrollHeight;
}

/** Sizes a multi-line field to its text. */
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

const COMPOSING_KEY = 229;
const HANGUL = /[ㄱ-ㅣ가-힣]/;

const isEnter = ({ key, code }: KeyboardEvent) => key === "Enter" || code === "Enter";

/**
 * Enter that completes a Korean syllable should also submit. Some browsers fire a second keydown for it, which
 * the field handles; for the others this submits on keyup.
 */
export function useComposedEnterSubmit(
  ref: RefObject<HTMLInputElement | HTMLTextAreaElement | null>,
  submit?: (text: string) => void,
) {
  const send = useEffectEvent((text: string) => submit?.(text));
  useEffect(() => {
    const field = ref.current;
    let isOwed = false;
    let composed = "";
    const press = (event: KeyboardEvent) => {
      if (isEnter(event)) isOwed = event.isComposing || event.keyCode === COMPOSING_KEY;
    };
    const end = ({ data }: CompositionEvent) => {
      composed = data;
    };
    const release = (event: KeyboardEvent) => {
      if (!isOwed || !isEnter(event) || event.isComposing) return;
      isOwed = false;
      if (field && HANGUL.test(composed)) send(field.value);
    };
    const listeners = { keydown: press, compositionend: end, keyup: release };
    const entries = Object.entries(listeners) as [string, EventListener][];
    for (const [name, listener] of entries) field?.addEventListener(name, listener);
    return () => {
      for (const [name, listener] of entries) field?.removeEventListener(name, listener);
    };
  }, [ref]);
}
