/*
 * Checks the column count and the image widths of grids and scrolling rows at chosen window
 * widths.
 */
import { computeImageWidth, resolveColumnCount } from "./useCharacterGridLayout";

// 480 and 481 mark a boundary: one more point adds a third column and narrows the grid image from
// 220 to 144.33.
test.each([
  [360, 2, 160, 160],
  [390, 2, 175, 175],
  [480, 2, 220, 220],
  [481, 3, 144.33, 142.67],
  [600, 4, 136, 134],
  [768, 5, 140.8, 138.4],
  [1024, 7, 134.86, 132.14],
  [1520, 10, 141.6, 138.3],
  [1600, 11, 135.27, 132.09],
])("a window of %i points has %i columns", (screenWidth, columnCount, grid, row) => {
  expect(resolveColumnCount(screenWidth)).toBe(columnCount);
  expect(computeImageWidth({ screenWidth, columnCount })).toBeCloseTo(grid, 2);
  // One decimal place accepts a difference below 0.05, against 0.005 for the grid.
  expect(computeImageWidth({ screenWidth, columnCount, horizontalScroll: true })).toBeCloseTo(row, 1);
});
