/*
 * Shows a text and, shortly after it mounts, selects all of it through the browser's selection
 * API.
 */
import { useEffect, useRef } from "react";
import { Text } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { getTypoStyle } from "@/components/common/design/tokens/typography";

/** Selects its whole text. */
export function SelectedText({ children }: { children: string }) {
  const { colors } = useColors();
  const text = useRef<Text>(null);
  useEffect(() => {
    const node = text.current as unknown as HTMLElement;
    // The cleanup cancels this timer, so an unmount within 100 ms leaves the page's selection as
    // it was.
    const timer = setTimeout(() => window.getSelection()?.selectAllChildren(node), 100);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Text
      ref={text}
      selectable
      style={[getTypoStyle("base", "paragraph", "regular"), { color: colors.primary }]}
    >
      {children}
    </Text>
  );
}
