import { IMAGE_URL_REGEX, validateNickname, WITH_EM_TAG_REGEX } from "./names";

test.each(["홍길동", "Alice99", "さくら", "王小明", "café", "", "１２３", "スーパー", "가·나"])(
  "%j is a name",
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
])("%j is none", (name) => {
  expect(validateNickname(name)).toBe(true);
});

test("marks of emphasis go from both ends only; drawings are no pictures", () => {
  expect("**강조**".replace(WITH_EM_TAG_REGEX, "")).toBe("강조");
  expect("강*조".replace(WITH_EM_TAG_REGEX, "")).toBe("강*조");
  expect(IMAGE_URL_REGEX.test("![표지](cover/a.PNG)")).toBe(true);
  expect(IMAGE_URL_REGEX.test("![표지](cover/a.svg)")).toBe(false);
});
