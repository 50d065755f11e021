import { type RefObject, useEffect, useRef } from "react";
import { Platform, type TextInput, type TextInputSelectionChangeEvent } from "react-native";
import type { TextSelection } from "@/components/common/design/textInput/TextInputProps";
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

const MARKER = "** ";
const MARKING_MS = 500;

type Options = {
  inputRef: RefObject<TextInput | null>;
  selection: TextSelection;
  setSelection: (selection: TextSelection) => void;
  setText: (change: (text: string) => string) => void;
};

/** The text field's caret, and the marker between whose asterisks a situation is written. */
export function useSituationMarker({ inputRef, selection, setSelection, setText }: Options) {
  const isMarking = useRef(false);
  return {
    onSelectionChange({ nativeEvent }: TextInputSelectionChangeEvent) {
      if (!isMarking.current) setSelection(nativeEvent.selection);
    },
    /** Whoever writes on has found the place: from then on the caret is theirs. */
    onEdit() {
      isMarking.current = false;
    },
    addMarker() {
      inputRef.current?.focus();
      isMarking.current = true;
      const { start, end } = selection;
      setText((text) => text.slice(0, start) + MARKER + text.slice(start));
      setSelection({ start: start + 1, end: end + 1 });
      setTimeout(() => {
        isMarking.current = false;
      }, MARKING_MS);
    },
  };
}
