/*
 * Shows a code sample as selectable monospace text in a bordered box coloured for the theme.
 */
import { StyleSheet, Text, View } from "react-native";
import { MONOSPACE } from "@/components/common/design/tokens/typography";
import { getFrameColors } from "./getFrameColors";

type Props = {
  code: string;
  isDark: boolean;
  /** For the long samples. */
  isSmall?: boolean;
  /**
   * Padding of the box. Undefined falls back to 16, so a caller can forward an optional value; 0
   * is kept.
   */
  inset?: number;
};

/**
 * `small` is applied after `text`, so it replaces the font size and line height but keeps the
 * monospace font.
 */
const styles = StyleSheet.create({
  box: { borderRadius: 8, borderWidth: 1, marginTop: 12 },
  text: { fontFamily: MONOSPACE, fontSize: 12, lineHeight: 20 },
  small: { fontSize: 11, lineHeight: 18 },
});

export function CodeBlock({ code, isDark, isSmall, inset = 16 }: Props) {
  const { background, border, text } = getFrameColors(isDark).code;
  return (
    <View style={[styles.box, { padding: inset, backgroundColor: background, borderColor: border }]}>
      <Text selectable style={[styles.text, isSmall && styles.small, { color: text }]}>
        {code.trim()}
      </Text>
    </View>
  );
}
