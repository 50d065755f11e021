import { chunkCharacterChatMessage } from "./markdownText";
import { cutString, decodeHTMLEntities, sanitizeFileName } from "./text";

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

test("a cut text keeps its emojis whole", () => {
  expect(cutString("타비오", 3)).toBe("타비오");
  expect(cutString("타비오예요", 3)).toBe("타비오…");
  expect(cutString("가😀나", 2)).toBe("가…");
});

test("a file's name loses what file systems refuse", () => {
  expect(sanitizeFileName(" 밤/낮: 이야기? ")).toBe("밤_낮_ 이야기_");
  expect(sanitizeFileName(undefined)).toBe("");
});

test("a character's message becomes groups of speech and pictures", () => {
  const text = (content: string) => ({ type: "string", content });
  const image = (content: string) => ({ type: "image", content });
  expect(chunkCharacterChatMessage("![](a.png) 안녕 ![사진(1)](b.png)")).toEqual([
    [image("a.png")],
    [text("안녕")],
    [image("b.png")],
  ]);
  expect(chunkCharacterChatMessage("하나\n\n둘")).toEqual([[text("하나"), text("둘")]]);
  expect(chunkCharacterChatMessage("밤 ![]() 낮 (a.png)")).toEqual([[text("밤 !\\[]() 낮 (a.png)")]]);
  expect(chunkCharacterChatMessage(" \n\n ")).toEqual([]);
});
