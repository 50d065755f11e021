/*
 * Checks the value helpers, and how URL parameters are appended, at inputs where JavaScript's
 * conversions surprise.
 */
import { getUrlWithParams } from "./urls";
import { isNumeric, jsonParseSafely, pickNotFalsy, validateNoLineHeight } from "./value";

// The empty string counts as numeric because `Number("")` is 0; the empty array would convert to 0
// too, but objects are refused first.
test.each([
  [12, true],
  ["1e3", true],
  ["0x10", true],
  ["", true],
  [null, false],
  [true, false],
  ["abc", false],
  ["Infinity", false],
  [[], false],
])("isNumeric(%j) is %p", (value, expected) => {
  expect(isNumeric(value)).toBe(expected);
});

test("invalid JSON returns the fallback", () => {
  expect(jsonParseSafely("{oops")).toEqual({});
  expect(jsonParseSafely("", [1])).toEqual([1]);
  expect(jsonParseSafely('{"a":1}')).toEqual({ a: 1 });
});

// Only the part before the first hyphen is searched, so "body100-m" matches and "body-100"
// doesn't.
test("names that include a line height are recognised", () => {
  expect(["$ex-140-x", "body100-m", "title140"].map(validateNoLineHeight)).toEqual([true, true, true]);
  expect(["$ex.14", "body-100"].map(validateNoLineHeight)).toEqual([false, false]);
});

test("the first truthy value is picked", () => {
  expect(pickNotFalsy<unknown>("", 0, null, "a", "b")).toBe("a");
});

// Appending keeps the existing `x=1` beside the new `x=0`; zero is a value, null is not.
test("undefined parameters are left out of a URL", () => {
  expect(getUrlWithParams("https://a.example/b?x=1", { x: 0, y: null, z: "가" })).toBe(
    "https://a.example/b?x=1&x=0&z=%EA%B0%80",
  );
});
