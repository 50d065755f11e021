import { type RefObject, useEffect } from "react";
import { Platform, type TextInput } from "react-native";
import { watchKeyboard } from "@/platform/keyboard";

/** Android closes the keyboard by its back button and leaves the caret in the field. */
export function useBlurWithKeyboard(inputRef: RefObject<TextInput | null>) {
  useEffect(() => {
    if (Platform.OS !== "android") return;
    return watchKeyboard(({ isVisible }) => {
      if (!isVisible) inputRef.current?.blur();
    });
  }, [inputRef]);
}
