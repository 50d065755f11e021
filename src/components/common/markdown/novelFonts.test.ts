/*
 * Checks that the last part of a style name picks the weight, and that no family is given without
 * a chosen font.
 */
import { getNovelFontFamily, typoKeyToWeightKey } from "./novelFonts";

test("a text style's name determines the font weight", () => {
  // In this font medium and regular share one face.
  expect(getNovelFontFamily("140-15-med", "maruburi")).toBe("MaruBuri-Regular");
  expect(getNovelFontFamily("140-15-semi", "kopubbatang")).toBe("KoPubBatang-Bold");
  expect(getNovelFontFamily("140-15-med")).toBeUndefined();
  expect(["bold", "140-15", "140-15-reg"].map(typoKeyToWeightKey)).toEqual(["bold", "regular", "regular"]);
});
