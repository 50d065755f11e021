import { useEffect, useRef } from "react";
import { TextInput } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { getTypoStyle } from "@/components/common/design/tokens/typography";

/** The system selects a text only once its sheet stands. */
const REVEAL_MS = 100;

/** A text that opens with all of it selected, and the system's copy menu at hand. */
export function SelectedText({ children }: { children: string }) {
  const { colors } = useColors();
  const input = useRef<TextInput>(null);
  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), REVEAL_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    // Android selects nothing in a field that is read-only.
    <TextInput
      ref={input}
      multiline
      selectTextOnFocus
      showSoftInputOnFocus={false}
      scrollEnabled={false}
      value={children}
      style={[getTypoStyle("base", "paragraph", "regular"), { color: colors.primary, padding: 0 }]}
    />
  );
}
