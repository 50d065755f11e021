/*
 * Shapes the `custom` tokens that sit among marked's own, recognises the `tilde` one, and supplies
 * widths and alignment for table columns.
 */
import type { Token } from "marked";
import type { TextStyle } from "react-native";

/** A token of the app's own tokenizers. */
export type CustomToken = {
  type: "custom";
  raw: string;
  identifier: string;
  args: { text: string };
  tokens?: Token[];
};

export const createCustomToken = (identifier: string, raw: string, text: string): CustomToken => ({
  type: "custom",
  raw,
  identifier,
  args: { text },
});

export const isTilde = (token?: { type: string }): token is CustomToken =>
  token?.type === "custom" && (token as CustomToken).identifier === "tilde";

const COLUMN_SHARE = 13 / 30;

/**
 * Every column gets the same whole number: a window 400 wide gives floor(173.3) = 173, so three
 * columns take 519 and need sideways scrolling.
 */
export const getTableWidthArr = (columnCount: number, windowWidth: number): number[] =>
  columnCount < 1 ? [] : new Array(columnCount).fill(Math.floor(windowWidth * COLUMN_SHARE));

export const getTableColAlignmentStyle = (align?: string | null): Pick<TextStyle, "textAlign"> => ({
  textAlign: align === "center" || align === "right" ? align : "left",
});
