/*
 * Finds the largest number of keywords that fits a width, from text widths that the caller
 * measures and reports back. The caller must render every measurement item and pass its layout to
 * updateMeasuredWidth; until then one keyword is chosen.
 */
import { useState } from "react";
import type { LayoutChangeEvent } from "react-native";

export const OVERFLOW_COUNT_GAP = 4;

type Kind = "text" | "rest";
/**
 * Maps a rendered text to its width, so "+2" is stored once whatever keywords it stands beside.
 */
type Widths = Record<string, number>;

const SEPARATOR = " · ";
const join = (tagNames: string[], count: number) => tagNames.slice(0, count).join(SEPARATOR);

/** How many whole keywords fit on one line beside the number of those left out. */
export function useTasteKeywordMeasurements(width: number, tagNames: string[]) {
  const [widths, setWidths] = useState<Widths>({});
  const all = tagNames.length;
  const counts = tagNames.map((_name, index) => index + 1);

  const fits = (count: number) => {
    const text = widths[join(tagNames, count)];
    const rest = count < all ? widths[`+${all - count}`] : 0;
    if (text === undefined || rest === undefined) return false;
    return text + (count < all ? rest + OVERFLOW_COUNT_GAP : 0) <= width;
  };
  // With 350 of room, four keywords at 360 fail; three at 290 plus 20 for "+1" and the gap of 4
  // make 314, so shown is 3.
  const shown = counts.findLast(fits) ?? Math.min(all, 1);

  return {
    keywordText: join(tagNames, shown),
    overflowCount: all - shown,
    measurementItems: counts.flatMap(
      (count): { key: string; text: string; mapName: Kind; count: number }[] => [
        { key: `text-${count}`, text: join(tagNames, count), mapName: "text", count },
        ...(count < all
          ? [{ key: `rest-${count}`, text: `+${all - count}`, mapName: "rest" as const, count }]
          : []),
      ],
    ),
    updateMeasuredWidth(mapName: Kind, count: number, { nativeEvent }: LayoutChangeEvent) {
      const text = mapName === "text" ? join(tagNames, count) : `+${all - count}`;
      // Merges into the latest state, as several layouts can arrive before the next render.
      setWidths((old) => ({ ...old, [text]: nativeEvent.layout.width }));
    },
  };
}
