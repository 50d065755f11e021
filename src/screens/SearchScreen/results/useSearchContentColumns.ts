/*
 * Turns the window width into the column count and image size of a result grid. Stories use the
 * shared story layout, while characters get square images and a column count from a table of
 * breakpoints. The plain function holds the rules, so they can be tested without rendering, and
 * the hook feeds it the current window width.
 */
import { useMemo } from "react";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { MAX_MOBILE_SCREEN_WIDTH } from "@/components/common/layouts/measures";
import { computeImageWidth, getStoryGridLayout } from "@/components/story/storyLayout";
import type { ContentCategory } from "@/lib/contentCategory";

/**
 * Must stay in ascending order, since the first row that fits wins. The limits are inclusive: 704
 * gives 3 columns and 705 gives 4.
 */
const CHARACTER_COLUMN_BREAKPOINTS = [
  { columnCount: 2, maxScreenWidth: MAX_MOBILE_SCREEN_WIDTH },
  { columnCount: 3, maxScreenWidth: 704 },
  { columnCount: 4, maxScreenWidth: 976 },
  { columnCount: 5, maxScreenWidth: 1248 },
];
const MAX_CHARACTER_COLUMNS = 6;

export function getSearchContentColumns(width: number, type: ContentCategory) {
  if (type === "story") return getStoryGridLayout(width);
  const row = CHARACTER_COLUMN_BREAKPOINTS.find(({ maxScreenWidth }) => width <= maxScreenWidth);
  // No row fits above 1248, so a width of 1249 falls through to 6 columns.
  const columnCount = row?.columnCount ?? MAX_CHARACTER_COLUMNS;
  const side = computeImageWidth(width, columnCount);
  return { columnCount, imageWidth: side, imageHeight: side };
}

/** Column count and image size of the result grid. */
export function useSearchContentColumns({ type }: { type: ContentCategory }) {
  const { width } = useWindowFrame();
  // Returns the same object until the width or type changes, so the grid's columns prop stays
  // stable between renders.
  return useMemo(() => getSearchContentColumns(width, type), [width, type]);
}
