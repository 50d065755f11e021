/*
 * Works out column widths and text alignment for tables.
 */
import type { TextStyle } from "react-native";

/**
 * In a window 400 wide each column gets 173, so three columns are already wider than the window.
 */
const COLUMN_SHARE = 13 / 30;

export const getTableWidthArr = (columnCount: number, windowWidth: number): number[] =>
  columnCount < 1 ? [] : new Array(columnCount).fill(Math.floor(windowWidth * COLUMN_SHARE));

export const getTableColAlignmentStyle = (align?: string | null): Pick<TextStyle, "textAlign"> => ({
  textAlign: align === "center" || align === "right" ? align : "left",
});
