/*
 * Checks accepted and refused names; the validator returns true for a refused one.
 */
import { validateNickname } from "./names";

// The empty name passes, because no pattern finds a character in it.
test.each(["홍길동", "Alice99", "さくら", "王小明", "café", "", "１２３", "スーパー", "가·나"])(
  "%j is a valid name",
  (name) => {
    expect(validateNickname(name)).toBe(false);
  },
);

test.each([
  "홍 길동",
  " 홍",
  "ㅋㅋ",
  "가나ㄷ",
  "abc!",
  "a_b",
  "hello#",
  "이름.",
  "😀",
  "♥",
  "★",
  "、",
  "\u3000",
  "🚀이",
])("%j is an invalid name", (name) => {
  expect(validateNickname(name)).toBe(true);
});
