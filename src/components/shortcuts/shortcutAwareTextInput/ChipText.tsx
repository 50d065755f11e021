import type { Ref } from "react";
import { StyleSheet, Text, type TextStyle } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import type { ShortcutChip } from "@/features/shortcuts/records";
import { getChipRange, standsInText } from "@/features/shortcuts/text/shortcutChip";

type Props = {
  ref?: Ref<Text>;
  text: string;
  chip: ShortcutChip | null;
  isChipSelected: boolean;
  allowFontScaling?: boolean;
  /** The field's own: every letter must stand exactly over its twin. */
  style: TextStyle;
};

const styles = StyleSheet.create({
  text: { pointerEvents: "none", includeFontPadding: false },
  chip: { borderRadius: 4 },
  selected: { backgroundColor: "rgba(26, 136, 255, 0.18)" },
});

// A bold face would be wider than the letters beneath it.
const embolden = (color: string): TextStyle => ({
  color,
  textShadowColor: color,
  textShadowOffset: { width: 0.6, height: 0 },
  textShadowRadius: 0.1,
});

/** What the reader sees of a field whose own letters are transparent. It gives the field its height, too. */
export function ChipText({ ref, text, chip, isChipSelected, allowFontScaling, style }: Props) {
  const { colors } = useColors();
  const { start, end } = chip && standsInText(chip, text) ? getChipRange(chip) : { start: 0, end: 0 };
  return (
    <Text
      ref={ref}
      aria-hidden
      allowFontScaling={allowFontScaling}
      textBreakStrategy="simple"
      lineBreakStrategyIOS="hangul-word"
      style={[style, styles.text]}
    >
      {text.slice(0, start)}
      {end > start && (
        <Text
          testID="shortcut-chip"
          style={[styles.chip, embolden(colors.blue), isChipSelected && styles.selected]}
        >
          {text.slice(start, end)}
        </Text>
      )}
      {text.slice(end)}
      {/* An empty last line would have no height. */}
      {(text === "" || text.endsWith("\n")) && " "}
    </Text>
  );
}
