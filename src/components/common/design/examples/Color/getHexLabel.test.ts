/*
 * Checks the label text for hex, translucent, alpha-less and unparsed colours, including 0.135
 * rounding up to 14%.
 */
import { getHexLabel } from "./swatches";

test.each([
  ["#fafafa", "FAFAFA"],
  ["rgba(255, 255, 255, 0.135)", "FFF 14%"],
  ["rgba(0, 0, 0, 0.05)", "000 5%"],
  ["rgba(231, 46, 0, 0.4)", "E72E00 40%"],
  ["rgba(1, 2, 3)", "010203 100%"],
  ["transparent", "transparent"],
])("%s has the label %s", (value, label) => expect(getHexLabel(value)).toBe(label));
