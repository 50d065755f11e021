/*
 * Tracks a text field's focus and returns props for the field and for its box. Both sets must be
 * used together, since the box focuses the field through the ref in the field's props.
 */
import { type Ref, useImperativeHandle, useRef, useState } from "react";
import type { TextInput, TextInputProps, ViewProps } from "react-native";
import { keepFieldFocused } from "./keepFieldFocused";

type Options = Pick<TextInputProps, "onFocus" | "onBlur"> & { ref?: Ref<TextInput>; isEditable: boolean };

/** Whether the field in a box has the focus. A press beside the text goes to the field too. */
export function useFieldFocus({ ref, isEditable, onFocus, onBlur }: Options) {
  const field = useRef<TextInput>(null);
  const [isFocused, setFocused] = useState(false);
  // The hook needs the ref itself, so the caller's ref is given the same field.
  useImperativeHandle(ref, () => field.current as TextInput);

  const fieldProps: Pick<TextInputProps, "onFocus" | "onBlur"> & { ref: Ref<TextInput> } = {
    ref: field,
    onFocus(event) {
      setFocused(true);
      onFocus?.(event);
    },
    onBlur(event) {
      setFocused(false);
      onBlur?.(event);
    },
  };
  const boxProps: ViewProps = {
    ...keepFieldFocused,
    // A field that isn't editable doesn't claim the touch, so a press on its box won't focus it.
    onStartShouldSetResponder: () => isEditable,
    onResponderRelease: () => field.current?.focus(),
  };
  return { isFocused, fieldProps, boxProps };
}
