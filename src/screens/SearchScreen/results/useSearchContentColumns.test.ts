/*
 * Checks the column count and image width of the character grid on both sides of its breakpoints.
 */
import { getSearchContentColumns } from "./useSearchContentColumns";

test.each([
  [390, 2, 175],
  [480, 2, 220],
  [481, 3, 144],
  [768, 4, 178],
  [1249, 6, 196],
])("a window %i wide has %i columns", (width, columnCount, side) => {
  const columns = getSearchContentColumns(width, "character");
  expect(columns.columnCount).toBe(columnCount);
  // A precision of -0.5 accepts a difference below 10^0.5 / 2, about 1.58, so the expected sides
  // can be rounded.
  expect(columns.imageWidth).toBeCloseTo(side, -0.5);
});
