import { Fragment, useEffect, useRef, useState } from "react";
import { View } from "react-native";
import type { KeyboardAvoidingViewProps } from "react-native-keyboard-controller";
import type { KeyboardState } from "./keyboard";

export const KeyboardProvider = Fragment;

/** Smaller changes are caused by the browser's toolbars. */
const MIN_KEYBOARD_HEIGHT = 120;

const isTyping = () => document.activeElement?.matches("input, textarea, [contenteditable]") ?? false;

/** Some browsers shrink the page instead of covering it. Then the keyboard is visible with the height 0. */
export function watchKeyboard(onChange: (keyboard: KeyboardState) => void): () => void {
  const view = window.visualViewport;
  if (!view) return () => {};
  let last: KeyboardState = { isVisible: false, height: 0 };
  let tallest = { width: view.width, height: view.height };

  const read = (): KeyboardState => {
    const pageHeight = document.documentElement.clientHeight;
    // When zoomed in, the viewport is smaller without a keyboard.
    const height = view.scale > 1.01 ? 0 : Math.max(0, pageHeight - view.height);
    if (view.width !== tallest.width || view.height > tallest.height) {
      tallest = { width: view.width, height: view.height };
    }
    const hasShrunk = isTyping() && tallest.height - view.height * view.scale >= MIN_KEYBOARD_HEIGHT;
    return { isVisible: height >= MIN_KEYBOARD_HEIGHT || hasShrunk, height };
  };
  const update = () => {
    const next = read();
    if (next.isVisible === last.isVisible && next.height === last.height) return;
    last = next;
    onChange(next);
  };
  update();
  view.addEventListener("resize", update);
  return () => view.removeEventListener("resize", update);
}

/** Adds padding in browsers where the keyboard covers the page. */
export function KeyboardAvoidingView({
  behavior: _behavior,
  keyboardVerticalOffset = 0,
  style,
  children,
}: KeyboardAvoidingViewProps) {
  const view = useRef<View>(null);
  const [coveredHeight, setCoveredHeight] = useState(0);
  useEffect(
    () =>
      watchKeyboard(({ height }) => {
        const element = view.current as unknown as HTMLElement | null;
        if (!element) return;
        // These browsers also scroll the page to the input, which hides the top bar.
        if (height > 0) window.scrollTo(0, 0);
        const below = document.documentElement.clientHeight - element.getBoundingClientRect().bottom;
        setCoveredHeight(Math.max(0, height - below));
      }),
    [],
  );
  return (
    <View
      ref={view}
      style={[
        style,
        coveredHeight > 0 && { paddingBottom: Math.max(0, coveredHeight + keyboardVerticalOffset) },
      ]}
    >
      {children}
    </View>
  );
}
