/** @jest-environment node */
import { improvePrompt } from "./improvePrompt";

test("an improved prompt starts with the original text and varies", () => {
  // Mentions none of the five aspects, so each of them is free to be added.
  const own = "난로 옆에서 책을 읽는 마녀";
  const first = improvePrompt(own);
  const second = improvePrompt(first);
  expect(first.startsWith(`${own}, `)).toBe(true);
  expect(second.startsWith(`${own}, `)).toBe(true);
  expect(second).not.toBe(first);
  // Already at the limit, so every suggestion is skipped and nothing is cut.
  expect(improvePrompt("가".repeat(1000))).toHaveLength(1000);
  expect(improvePrompt()).not.toBe("");
});
