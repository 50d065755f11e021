/*
 * Checks that Markdown is reduced to its words: marks, rules and addresses go, while link labels,
 * picture texts and ordinary signs such as "<" and "-" stay.
 */
import { getSpokenText } from "./getSpokenText";

test.each([
  ['# 제목\n\n*조용히* **문**을 연다.\n\n---\n\n> "누구냐?"', '제목\n조용히 문을 연다.\n"누구냐?"'],
  ["[지도](https://a.b/c)를 본다 ![성](/a.png)", "지도를 본다 성"],
  ["| 이름 | 힘 |\n|---|---|\n| 카이 | 3 |", "이름  힘 \n 카이  3"],
  ["3 < 5, 2 - 1 = 1", "3 < 5, 2 - 1 = 1"],
])("%j", (markdown, spoken) => {
  expect(getSpokenText(markdown)).toBe(spoken);
});
