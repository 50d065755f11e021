/*
 * Checks entity decoding, cutting and file names, mostly at their edge cases.
 */
import { cutString, decodeHTMLEntities, sanitizeFileName } from "./text";

// "&amp;lt;" needs two rounds, first to "&lt;" and then to "<". Entities without a valid meaning
// stay as they are.
test.each([
  ["&amp;lt;", "<"],
  ["&AMP;", "&"],
  ["&#x1F600;", "😀"],
  ["&#x;", "&#x;"],
  ["&#55;&quot;", '7"'],
  ["&#x110000;", "&#x110000;"],
  ["&constructor;", "&constructor;"],
  [7, ""],
])("decodes %p as %p", (text, expected) => {
  expect(decodeHTMLEntities(text)).toBe(expected);
});

// Two units would end inside the emoji, so the cut moves back to one.
test("a cut text doesn't split emojis", () => {
  expect(cutString("타비오", 3)).toBe("타비오");
  expect(cutString("타비오예요", 3)).toBe("타비오…");
  expect(cutString("가😀나", 2)).toBe("가…");
});

test("characters that are invalid in file names are replaced", () => {
  expect(sanitizeFileName(" 밤/낮: 이야기? ")).toBe("밤_낮_ 이야기_");
  expect(sanitizeFileName(undefined)).toBe("");
});
