/*
 * Draws one selectable font option: a bordered card with a radio button and the font's display
 * name, written in that font. The card keeps no state. The parent decides through isChosen whether
 * it is selected, and a press on the card or on its radio button reaches the parent through the
 * same onPress.
 */
import { StyleSheet, Text } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import {
  NOVEL_FONT_CONFIGS,
  type NovelFontId,
  resolveNovelFontFamily,
} from "@/components/common/markdown/novelFonts";
import { RadioButton } from "@/components/common/sheets/RadioButton";
import { getFaceStyle } from "@/platform/getFaceStyle";

type Props = { font: NovelFontId; isChosen: boolean; onPress: () => void };

const styles = StyleSheet.create({
  card: { flex: 1, padding: 16, borderRadius: 12, borderWidth: 1, gap: 16 },
  name: { fontSize: 16, lineHeight: 17.6 },
});

export function FontCard({ font, isChosen, onPress }: Props) {
  const { colors } = useColors();
  // The card itself is no accessibility element and is out of the tab order, so the radio button,
  // labelled with this name, is what screen readers and keyboards find.
  const { displayName } = NOVEL_FONT_CONFIGS[font];
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={onPress}
      style={[styles.card, { borderColor: colors[isChosen ? "brand" : "border"] }]}
    >
      <RadioButton
        selected={isChosen}
        onPress={onPress}
        borderColor={{ selected: "brand", unselected: "border" }}
        dotColor="brandStroke"
        accessibilityLabel={displayName}
      />
      <Text
        numberOfLines={1}
        style={[styles.name, getFaceStyle(resolveNovelFontFamily(font, "medium")), { color: colors.primary }]}
      >
        {displayName}
      </Text>
    </Pressable>
  );
}
