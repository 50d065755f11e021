/*
 * Shows a series' description and folds it when it proves taller than the limit. The text is first
 * laid out in full and measured; only then does it become a button that folds and unfolds, with a
 * fade over its lower edge while folded. Without a description nothing is drawn.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { SCREEN_PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import LinearGradient from "@/components/common/visuals/LinearGradient";

type Props = { description?: string | null; showFanficSurface: boolean };

const FOLDED_HEIGHT = 104;
const FOLDED_LINES = 4;

const styles = StyleSheet.create({
  section: { paddingHorizontal: SCREEN_PADDING_HORIZONTAL, paddingVertical: 20 },
  folded: { maxHeight: FOLDED_HEIGHT, overflow: "hidden" },
  fade: { position: "absolute", left: 0, right: 0, bottom: 0, height: 48, pointerEvents: "none" },
});

/** A long description is folded until somebody presses it. */
export function SeriesDescriptionSection({ description, showFanficSurface }: Props) {
  // The fade appends the alpha digits 00 and CC to colors.background, so that colour has to be a
  // six-digit hex string.
  const { colors } = useColors();
  const [isLong, setIsLong] = useState(false);
  const [isExpanded, setIsExpanded] = useState(false);
  // This return stands after the hooks, since their number and order must be the same on every
  // render.
  if (!description) return null;
  const isFolded = isLong && !isExpanded;
  const line = !showFanficSurface && { borderBottomWidth: 1, borderBottomColor: colors.lineGray4 };
  return (
    <View style={[styles.section, line]}>
      <Pressable
        disabled={!isLong}
        {...(isLong && { role: "button", "aria-expanded": isExpanded })}
        style={isFolded && styles.folded}
        onPress={() => setIsExpanded(!isExpanded)}
        onLayout={({ nativeEvent }) => {
          // The flag is set and never cleared here. A text 180 high passes 104 and is folded; its
          // next layout is at most 104, and clearing the flag then would unfold it and start the
          // measuring over.
          if (nativeEvent.layout.height > FOLDED_HEIGHT) setIsLong(true);
        }}
      >
        <Typo numberOfLines={isFolded ? FOLDED_LINES : undefined}>{description}</Typo>
        {isFolded && (
          <LinearGradient colors={[`${colors.background}00`, `${colors.background}CC`]} style={styles.fade} />
        )}
      </Pressable>
    </View>
  );
}
