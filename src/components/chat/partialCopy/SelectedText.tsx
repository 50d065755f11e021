import { useEffect, useRef } from "react";
import { TextInput } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { getTypoStyle } from "@/components/common/design/tokens/typography";

/** Selecting works only after the sheet has opened. */
const SHEET_OPENING_MS = 100;

/** Selects its whole text, which also opens the system's copy menu. */
export function SelectedText({ children }: { children: string }) {
  const { colors } = useColors();
  const input = useRef<TextInput>(null);
  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), SHEET_OPENING_MS);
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
