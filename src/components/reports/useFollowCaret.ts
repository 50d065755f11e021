import { useRef } from "react";
import type { LayoutChangeEvent, ScrollView } from "react-native";
import { useDebouncedCallback } from "@/components/common/hooks/callbacks";

const DELAY_MS = 32;

export type CaretOptions = {
  /** What the keyboard's surroundings need of a list. */
  room?: number;
  /** All that stands below the text comes into view, too. */
  showsRest?: boolean;
};

/** Keeps the end of a growing text in view while somebody writes there. */
export function useFollowCaret(text: string, { room = 200, showsRest = false }: CaretOptions = {}) {
  const scrollRef = useRef<ScrollView>(null);
  const visibleHeight = useRef(0);
  const sectionEnd = useRef(0);
  const textHeight = useRef(0);
  const caret = useRef(0);

  const scroll = useDebouncedCallback(
    () => {
      if (showsRest) scrollRef.current?.scrollToEnd({ animated: true });
      else scrollRef.current?.scrollTo({ y: Math.max(0, sectionEnd.current - visibleHeight.current) });
    },
    [],
    DELAY_MS,
  );
  return {
    scrollProps: {
      ref: scrollRef,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        visibleHeight.current = nativeEvent.layout.height;
      },
    },
    sectionProps: {
      onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
        sectionEnd.current = layout.y + layout.height;
      },
    },
    inputProps: {
      onSelectionChange: ({ nativeEvent }: { nativeEvent: { selection: { end: number } } }) => {
        caret.current = nativeEvent.selection.end;
      },
      onContentSizeChange: ({ nativeEvent }: { nativeEvent: { contentSize: { height: number } } }) => {
        textHeight.current = nativeEvent.contentSize.height;
      },
    },
    /** Before the text becomes `next`. */
    follow(next: string) {
      const isWritingOn = next.length !== text.length && caret.current === text.length;
      if (isWritingOn && visibleHeight.current - room < textHeight.current) scroll();
    },
  };
}
