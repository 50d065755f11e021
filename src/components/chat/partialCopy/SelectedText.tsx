import { useEffect, useState } from "react";
import { TextInput } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { getTypoStyle } from "@/components/common/design/tokens/typography";

/** The system selects a text only once its sheet stands. */
const REVEAL_MS = 100;

/** A text that opens with all of it selected, and the system's copy menu at hand. */
export function SelectedText({ children }: { children: string }) {
  const { colors } = useColors();
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsShown(true), REVEAL_MS);
    return () => clearTimeout(timer);
  }, []);
  if (!isShown) return null;
  return (
    <TextInput
      multiline
      autoFocus
      selectTextOnFocus
      readOnly
      scrollEnabled={false}
      defaultValue={children}
      style={[getTypoStyle("base", "paragraph", "regular"), { color: colors.primary, padding: 0 }]}
    />
  );
}
