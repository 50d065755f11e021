/*
 * Checks by table which colour lists make a dark and light pair: a single colour serves as both,
 * extras are ignored, and one invalid colour among the first two rejects the list.
 */
import { getShimmerColors } from "./getShimmerColors";

test.each([
  [["#FFD700"], ["#FFD700", "#FFD700"]],
  [
    ["#abc", "#ABCDEF", "#zzzzzz"],
    ["#abc", "#ABCDEF"],
  ],
  [
    ["123456", "#123"],
    ["#123456", "#123"],
  ],
  [["#FFD700", "blue"], undefined],
  [["#1234"], undefined],
  [["#12345678", "#123"], undefined],
  [[], undefined],
  [undefined, undefined],
])("the colours %j give %j", (colors, pair) => {
  expect(getShimmerColors(colors)).toEqual(pair && { dark: pair[0], light: pair[1] });
});
