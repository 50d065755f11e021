import type { ReactNode } from "react";
import { getTextLength } from "./getTextLength";

export const MIN_COLUMN_WIDTH = 100;
export const MAX_COLUMN_WIDTH = 200;
const LONG_TEXT = 35;
/** Half a point on each side of the table. */
const FRAME = 1;

type Options = {
  header: ReactNode[][];
  rows: ReactNode[][][];
  /** None until it has been measured. */
  containerWidth?: number;
  fill: boolean;
  marginHorizontal: number;
};

/** Columns share the container's width when they fill it; one with a long text gets more room. */
export function getColumnWidths({
  header,
  rows,
  containerWidth = 0,
  fill,
  marginHorizontal,
}: Options): number[] {
  const share = fill ? (containerWidth - 2 * marginHorizontal - FRAME) / header.length : 0;
  const base = Math.max(MIN_COLUMN_WIDTH, share);
  return header.map((cell, column) => {
    const isLong = [cell, ...rows.map((cells) => cells[column])].some(
      (content) => getTextLength(content) > LONG_TEXT,
    );
    return isLong ? Math.max(base, MAX_COLUMN_WIDTH) : base;
  });
}
