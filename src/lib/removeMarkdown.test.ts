/*
 * Checks that headings, quotes, links and tables become plain lines, while a list's dash is kept.
 */
import { removeMarkdown } from "./removeMarkdown";

test.each([
  ["### 나오는 이들", "나오는 이들"],
  ["> “**깨우지** 말라고 했지”", "“깨우지 말라고 했지”"],
  ["| 이름 | 하는 일 |\n|---|---:|\n| 브람 | 집사 |", "이름 · 하는 일\n브람 · 집사"],
  ["[첫 장](https://a.example/b)은 끝까지", "첫 장은 끝까지"],
  ["- 소금 두 개", "- 소금 두 개"],
])("%j reads %j", (markdown, plain) => {
  expect(removeMarkdown(markdown)).toBe(plain);
});
