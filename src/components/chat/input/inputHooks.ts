/*
 * Two hooks about focus and caret of a chat's text field. One drops the focus when the keyboard
 * goes; the other inserts a marker and holds the caret in it while the field reports selections of
 * its own.
 */
import { type RefObject, useEffect, useRef } from "react";
import { Platform, type TextInput, type TextInputSelectionChangeEvent } from "react-native";
import type { TextSelection } from "@/components/common/design/textInput/TextInputProps";
import { watchKeyboard } from "@/platform/keyboard";

/** Android's back button closes the keyboard but leaves the field focused. */
export function useBlurWithKeyboard(inputRef: RefObject<TextInput | null>) {
  useEffect(() => {
    if (Platform.OS !== "android") return;
    // The return value serves as the effect's cleanup.
    return watchKeyboard(({ isVisible }) => {
      if (!isVisible) inputRef.current?.blur();
    });
  }, [inputRef]);
}

const MARKER = "** ";
const MARKER_CARET_MS = 500;

type Options = {
  inputRef: RefObject<TextInput | null>;
  selection: TextSelection;
  setSelection: (selection: TextSelection) => void;
  setText: (change: (text: string) => string) => void;
};

/** Inserts the marker of a situation and moves the caret between its asterisks. */
export function useSituationMarker({ inputRef, selection, setSelection, setText }: Options) {
  // While true, selections reported by the field are ignored, so they cannot overwrite the caret
  // set by `addMarker`.
  const isPlacingCaret = useRef(false);
  return {
    onSelectionChange({ nativeEvent }: TextInputSelectionChangeEvent) {
      if (!isPlacingCaret.current) setSelection(nativeEvent.selection);
    },
    /** Typing ends the placement of the caret. */
    onEdit() {
      isPlacingCaret.current = false;
    },
    addMarker() {
      inputRef.current?.focus();
      isPlacingCaret.current = true;
      const { start, end } = selection;
      // With the caret at 5, "Hello" becomes "Hello** " and the caret goes to 6, between the
      // asterisks.
      setText((text) => text.slice(0, start) + MARKER + text.slice(start));
      setSelection({ start: start + 1, end: end + 1 });
      // Gives selection reports back to the user even if nothing is typed.
      setTimeout(() => {
        isPlacingCaret.current = false;
      }, MARKER_CARET_MS);
    },
  };
}
