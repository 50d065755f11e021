/*
 * Shows the number of matching stories and, on one line, as many keywords as fit, followed by a
 * count such as +3 for the rest. Every candidate text is first laid out invisibly, its width is
 * stored in state, and the resulting render picks the longest one that fits. Until widths arrive,
 * one keyword is shown.
 */
import Settings from "lucide-react-native/icons/sliders-horizontal";
import { useState } from "react";
import { type LayoutChangeEvent, StyleSheet, View } from "react-native";
import { IconButton } from "@/components/common/design/IconButton";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import type { HomeTaste } from "@/features/home/records";
import { formatNumberWithCommas } from "@/lib/formatNumber";

/**
 * Used both as the gap of the row and in the fitting sum; the two must stay equal or the count
 * could be pushed past the edge.
 */
const OVERFLOW_COUNT_GAP = 4;

type MeasuredType = "text" | "rest";
/**
 * Keyed by the measured text itself and not by its count, so widths stay valid when the keywords
 * change and a text that comes back needs no new measuring.
 */
type Widths = Record<string, number>;

const SEPARATOR = " · ";
const join = (tagNames: string[], count: number) => tagNames.slice(0, count).join(SEPARATOR);

/** Measures how many keywords fit on one line, beside the count of the remaining ones. */
function useTasteKeywordMeasurements(width: number, tagNames: string[]) {
  const [widths, setWidths] = useState<Widths>({});
  const all = tagNames.length;
  // Candidates run from 1 to the number of keywords; no keywords give no candidates.
  const counts = tagNames.map((_name, index) => index + 1);

  // For a room of 100 and three keywords, let all three take 110, the first two 65 and "+1" 18.
  // Three do not fit; two need 65 + 18 + 4 = 87 and do, so two are shown with "+1".
  const fits = (count: number) => {
    const text = widths[join(tagNames, count)];
    // Showing all keywords leaves no count beside them, so its width is 0 and the gap is not
    // added.
    const rest = count < all ? widths[`+${all - count}`] : 0;
    // A candidate counts only once all its parts are measured.
    if (text === undefined || rest === undefined) return false;
    return text + (count < all ? rest + OVERFLOW_COUNT_GAP : 0) <= width;
  };
  // Searches from the largest count down. If none fits, or none is measured yet, one keyword is
  // shown, and the row's text shrinks to a single cut line. An empty array gives 0.
  const shown = counts.findLast(fits) ?? Math.min(all, 1);

  return {
    keywordText: join(tagNames, shown),
    overflowCount: all - shown,
    measurementItems: counts.flatMap(
      (count): { key: string; text: string; mapName: MeasuredType; count: number }[] => [
        { key: `text-${count}`, text: join(tagNames, count), mapName: "text", count },
        ...(count < all
          ? [{ key: `rest-${count}`, text: `+${all - count}`, mapName: "rest" as const, count }]
          : []),
      ],
    ),
    // Many texts report their layout in a row, so each update builds on the previous state;
    // spreading a captured widths object would lose the others.
    updateMeasuredWidth(mapName: MeasuredType, count: number, { nativeEvent }: LayoutChangeEvent) {
      const text = mapName === "text" ? join(tagNames, count) : `+${all - count}`;
      setWidths((old) => ({ ...old, [text]: nativeEvent.layout.width }));
    },
  };
}

/**
 * The measuring texts are positioned absolutely, so they take no room in the row, and clip cuts
 * off their very wide container. flex-start keeps each text at its own width instead of stretching
 * it to the container's, which would make every measurement the same.
 */
const styles = StyleSheet.create({
  row: { width: "100%", flexDirection: "row", alignItems: "center", gap: OVERFLOW_COUNT_GAP },
  text: { flexShrink: 1 },
  // Prevents wrapping while measuring.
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
 * Shared by visible and measured texts: a different size or weight in one of them would make the
 * widths wrong.
 */
const textProps = { size: "sm", weight: "medium", fontColor: "lineGray1" } as const;

function TasteKeywordStrip({ tagNames, onPress }: { tagNames: string[]; onPress: () => void }) {
  const { width } = useWindowFrame();
  // The banner pads both sides, so a window of 390 with a padding of 20 leaves 350. The lower
  // bound of 0 covers a window narrower than its padding.
  const availableWidth = Math.max(0, width - 2 * PADDING_HORIZONTAL);
  const { keywordText, overflowCount, measurementItems, updateMeasuredWidth } = useTasteKeywordMeasurements(
    availableWidth,
    tagNames,
  );
  return (
    <Pressable role="button" accessibilityLabel="내 취향 설정 열기" onPress={onPress} style={styles.row}>
      <Typo {...textProps} numberOfLines={1} style={styles.text}>
        {keywordText}
      </Typo>
      {overflowCount > 0 ? <Typo {...textProps}>{`+${overflowCount}`}</Typo> : null}
      <View style={styles.clip} aria-hidden>
        <View style={styles.measures}>
          {measurementItems.map(({ key, text, mapName, count }) => (
            <Typo key={key} {...textProps} onLayout={(event) => updateMeasuredWidth(mapName, count, event)}>
              {text}
            </Typo>
          ))}
        </View>
      </View>
    </Pressable>
  );
}

/**
 * taste may be missing: the count then reads 0 and the keyword strip is left out, while the
 * settings button remains.
 */
type Props = { taste?: HomeTaste; onPressEditTaste: () => void };

/** Number of matching stories and the selected keywords. */
export const TasteKeywordBanner = ({ taste, onPressEditTaste }: Props) => (
  <VStack ph={PADDING_HORIZONTAL} pv={20} gap={14}>
    <VStack gap={4}>
      <HStack alignItems="center" justifyContent="space-between">
        <HStack alignItems="center" gap={6}>
          <Typo size="lg" weight="semibold" role="heading">
            내 취향 기반
          </Typo>
          <Typo size="lg" weight="semibold" fontColor="brandStroke">
            {`${formatNumberWithCommas(taste?.matchedCount ?? 0)}개`}
          </Typo>
        </HStack>
        <IconButton
          icon={Settings}
          variant="outline"
          size="small"
          accessibilityLabel="내 취향 설정"
          onPress={onPressEditTaste}
        />
      </HStack>
      <Typo size="sm" fontColor="lineGray2">
        아직 안 만나본 새 작품 위주로 보여드려요
      </Typo>
    </VStack>
    {taste?.tagNames?.length ? (
      <TasteKeywordStrip tagNames={taste.tagNames} onPress={onPressEditTaste} />
    ) : null}
  </VStack>
);
