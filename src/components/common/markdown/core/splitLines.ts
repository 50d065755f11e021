import { findOpenMarks } from "./findOpenMarks";

/** A mark reaches over this many lines; one that lacks its end must not hold the whole text together. */
export const MOST_LINES = 8;

/** Cuts a paragraph into lines that can be read one by one. Lines stay together while a mark lacks its end. */
export function splitLines(text: string): string[] {
  const pieces: string[] = [];
  let start = 0;
  let lineCount = 0;
  for (let end = text.indexOf("\n") + 1; end > 0; end = text.indexOf("\n", end) + 1) {
    lineCount++;
    const lines = text.slice(start, end);
    // Two spaces or a backslash break the line, but only where another follows.
    if (lineCount < MOST_LINES && (lines.endsWith("\\\n") || findOpenMarks(lines).length > 0)) continue;
    pieces.push(lines);
    start = end;
    lineCount = 0;
  }
  if (start < text.length) pieces.push(text.slice(start));
  return pieces;
}
