/*
 * Checks which of two greys is picked for opaque colours and for translucent ones over light and
 * dark pages.
 */
import { getSwatchInk } from "./swatches";

const DARK_INK = "#404040";
const LIGHT_INK = "#E5E5E5";

test.each([
  ["#FAFAFA", false, DARK_INK],
  ["#737373", false, LIGHT_INK],
  ["rgba(0, 0, 0, 0.05)", false, DARK_INK],
  ["rgba(255, 255, 255, 0.1)", true, LIGHT_INK],
])("%s with a dark page %s has the text colour %s", (color, isDark, ink) =>
  expect(getSwatchInk(color, isDark)).toBe(ink),
);
