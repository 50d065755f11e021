import { useEffect, useRef, useState } from "react";
import { View } from "react-native";
import type { KeyboardAvoidingViewProps } from "react-native-keyboard-controller";
import { watchKeyboard } from "./watchKeyboard.web";

/** Some browsers lay the keyboard over the page instead of shrinking it: the content gives way here. */
export function KeyboardAvoidingView({
  behavior: _byPadding,
  keyboardVerticalOffset = 0,
  style,
  children,
}: KeyboardAvoidingViewProps) {
  const view = useRef<View>(null);
  const [covered, setCovered] = useState(0);
  useEffect(
    () =>
      watchKeyboard(({ height }) => {
        const element = view.current as unknown as HTMLElement | null;
        if (!element) return;
        // Such a browser also pushes the page up to show the field, and the top bar out of sight.
        if (height > 0) window.scrollTo(0, 0);
        const below = document.documentElement.clientHeight - element.getBoundingClientRect().bottom;
        setCovered(Math.max(0, height - below));
      }),
    [],
  );
  return (
    <View
      ref={view}
      style={[style, covered > 0 && { paddingBottom: Math.max(0, covered + keyboardVerticalOffset) }]}
    >
      {children}
    </View>
  );
}
