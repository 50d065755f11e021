/*
 * Checks the markdown helpers with exact outputs: text read aloud, text shown plainly, the shared
 * patterns, and the split of a chat message into groups.
 */
import {
  chunkCharacterChatMessage,
  getSpokenText,
  IMAGE_URL_REGEX,
  removeMarkdown,
  WITH_EM_TAG_REGEX,
} from "./markdownText";

// Pipes vanish when read aloud but their spaces stay, hence the double spaces. "3 < 5" survives
// because a tag needs a letter right after "<".
test.each([
  ['# 제목\n\n*조용히* **문**을 연다.\n\n---\n\n> "누구냐?"', '제목\n조용히 문을 연다.\n"누구냐?"'],
  ["[지도](https://a.b/c)를 본다 ![성](/a.png)", "지도를 본다 성"],
  ["| 이름 | 힘 |\n|---|---|\n| 카이 | 3 |", "이름  힘 \n 카이  3"],
  ["3 < 5, 2 - 1 = 1", "3 < 5, 2 - 1 = 1"],
])("%j is read aloud as %j", (markdown, spoken) => {
  expect(getSpokenText(markdown)).toBe(spoken);
});

// Here cells are joined by dots and the divider row is dropped, while a list's dash stays.
test.each([
  ["### 나오는 이들", "나오는 이들"],
  ["> “**깨우지** 말라고 했지”", "“깨우지 말라고 했지”"],
  ["| 이름 | 하는 일 |\n|---|---:|\n| 브람 | 집사 |", "이름 · 하는 일\n브람 · 집사"],
  ["[첫 장](https://a.example/b)은 끝까지", "첫 장은 끝까지"],
  ["- 소금 두 개", "- 소금 두 개"],
])("%j is shown as %j", (markdown, plain) => {
  expect(removeMarkdown(markdown)).toBe(plain);
});

test("patterns match asterisks at both ends, and images with a known extension", () => {
  expect("**강조**".replace(WITH_EM_TAG_REGEX, "")).toBe("강조");
  expect("강*조".replace(WITH_EM_TAG_REGEX, "")).toBe("강*조");
  expect(IMAGE_URL_REGEX.test("![표지](cover/a.PNG)")).toBe(true);
  expect(IMAGE_URL_REGEX.test("![표지](cover/a.svg)")).toBe(false);
});

test("a character's message is split into groups of bubbles and images", () => {
  const text = (content: string) => ({ type: "string", content });
  const image = (content: string) => ({ type: "image", content });
  expect(chunkCharacterChatMessage("![](a.png) 안녕 ![사진(1)](b.png)")).toEqual([
    [image("a.png")],
    [text("안녕")],
    [image("b.png")],
  ]);
  // Two texts in a row make two bubbles in one group, whereas an image between them would start
  // new groups.
  expect(chunkCharacterChatMessage("하나\n\n둘")).toEqual([[text("하나"), text("둘")]]);
  // The backslash put into an image without a URL keeps the second pass from matching it, so it
  // stays inside the bubble.
  expect(chunkCharacterChatMessage("밤 ![]() 낮 (a.png)")).toEqual([[text("밤 !\\[]() 낮 (a.png)")]]);
  expect(chunkCharacterChatMessage(" \n\n ")).toEqual([]);
});
