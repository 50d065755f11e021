/*
 * Maps a heading's depth to its text size and weight.
 */
import type { TypoSize, TypoWeight } from "@/components/common/design/tokens/typography";

type Level = { size: TypoSize; weight: TypoWeight };

const LEVELS: Record<number, Level> = {
  1: { size: "3xl", weight: "bold" },
  2: { size: "2xl", weight: "semibold" },
  3: { size: "xl", weight: "semibold" },
  4: { size: "lg", weight: "semibold" },
  5: { size: "xs", weight: "semibold" },
  6: { size: "2xs", weight: "semibold" },
};

/**
 * Depths outside the table, such as 0 or 7, get the fallback instead of undefined.
 */
export const getHeadingTypography = (depth: number): Level =>
  LEVELS[depth] ?? { size: "base", weight: "medium" };
