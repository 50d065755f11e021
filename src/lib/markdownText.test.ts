import { getSpokenText, removeMarkdown } from "./markdownText";

test.each([
  ['# 제목\n\n*조용히* **문**을 연다.\n\n---\n\n> "누구냐?"', '제목\n조용히 문을 연다.\n"누구냐?"'],
  ["[지도](https://a.b/c)를 본다 ![성](/a.png)", "지도를 본다 성"],
  ["| 이름 | 힘 |\n|---|---|\n| 카이 | 3 |", "이름  힘 \n 카이  3"],
  ["3 < 5, 2 - 1 = 1", "3 < 5, 2 - 1 = 1"],
])("%j", (markdown, spoken) => {
  expect(getSpokenText(markdown)).toBe(spoken);
});

test.each([
  ["### 나오는 이들", "나오는 이들"],
  ["> “**깨우지** 말라고 했지”", "“깨우지 말라고 했지”"],
  ["| 이름 | 하는 일 |\n|---|---:|\n| 브람 | 집사 |", "이름 · 하는 일\n브람 · 집사"],
  ["[첫 장](https://a.example/b)은 끝까지", "첫 장은 끝까지"],
  ["- 소금 두 개", "- 소금 두 개"],
])("%j reads %j", (markdown, plain) => {
  expect(removeMarkdown(markdown)).toBe(plain);
});
