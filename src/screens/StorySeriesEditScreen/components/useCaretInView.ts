/*
 * Keeps the end of a growing text field visible. The scroll view reports its offset and height,
 * the field reports the caret, and each new layout of the field compares them. All three live in
 * refs, so scrolling and typing cause no extra render.
 */
import { useRef } from "react";
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView,
  TextInputSelectionChangeEvent,
} from "react-native";

/** A field grows with its text: while somebody writes on at its end, that end stays above the keyboard. */
export function useCaretInView(text: string) {
  const scroller = useRef<ScrollView>(null);
  const view = useRef({ top: 0, height: 0 });
  const caret = useRef(0);

  function follow({ nativeEvent: { layout } }: LayoutChangeEvent) {
    const { top, height } = view.current;
    const end = layout.y + layout.height;
    // A caret at 0 or in the middle of the text doesn't scroll, so editing an earlier line won't
    // jump to the end.
    const isWritingOn = caret.current > 0 && caret.current >= text.length;
    // With top 0, height 400 and a field ending at 450, it scrolls to 50.
    if (isWritingOn && end > top + height) scroller.current?.scrollTo({ y: end - height, animated: false });
  }
  return {
    scrollProps: {
      ref: scroller,
      scrollEventThrottle: 16,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        view.current.top = nativeEvent.contentOffset.y;
      },
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        view.current.height = nativeEvent.layout.height;
      },
    },
    fieldProps: {
      onLayout: follow,
      onSelectionChange: ({ nativeEvent }: TextInputSelectionChangeEvent) => {
        caret.current = nativeEvent.selection.end;
      },
    },
  };
}
