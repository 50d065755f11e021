/*
 * Draws the keywords that fit on one line and a count of the others, and the whole row opens the
 * settings. It also renders each candidate text in a hidden layer, whose layout events feed the
 * measuring hook, which in turn decides the visible text.
 */
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { OVERFLOW_COUNT_GAP, useTasteKeywordMeasurements } from "./useTasteKeywordMeasurements";

/**
 * The hidden layer fills the row without affecting its layout, and its overflow is cut. Left
 * alignment lets each text keep its natural width, which is what gets measured.
 */
const styles = StyleSheet.create({
  row: { width: "100%", flexDirection: "row", alignItems: "center", gap: OVERFLOW_COUNT_GAP },
  text: { flexShrink: 1 },
  // Wide enough that no text in it wraps.
  measures: {
    position: "absolute",
    top: 0,
    left: 0,
    width: 10_000,
    alignItems: "flex-start",
    opacity: 0,
    pointerEvents: "none",
  },
  clip: { ...StyleSheet.absoluteFill, overflow: "hidden", pointerEvents: "none" },
});

/**
 * Applied to shown and hidden texts alike, since a width is only valid for the same type style.
 */
const look = { size: "sm", weight: "medium", fontColor: "lineGray1" } as const;

/** The reader's keywords on one line. */
export function TasteKeywordStrip({ tagNames, onPress }: { tagNames: string[]; onPress: () => void }) {
  const { width } = useWindowFrame();
  // Removes the padding on both sides, and never goes below 0.
  const room = Math.max(0, width - 2 * PADDING_HORIZONTAL);
  const { keywordText, overflowCount, measurementItems, updateMeasuredWidth } = useTasteKeywordMeasurements(
    room,
    tagNames,
  );
  return (
    <Pressable role="button" accessibilityLabel="내 취향 설정 열기" onPress={onPress} style={styles.row}>
      <Typo {...look} numberOfLines={1} style={styles.text}>
        {keywordText}
      </Typo>
      {overflowCount > 0 ? <Typo {...look}>{`+${overflowCount}`}</Typo> : null}
      <View style={styles.clip} aria-hidden>
        <View style={styles.measures}>
          {measurementItems.map(({ key, text, mapName, count }) => (
            <Typo key={key} {...look} onLayout={(event) => updateMeasuredWidth(mapName, count, event)}>
              {text}
            </Typo>
          ))}
        </View>
      </View>
    </Pressable>
  );
}
