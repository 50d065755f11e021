/*
 * Checks where the two detectors draw the line between a message about the user or the character
 * and plain narration, using near-identical wordings on both sides.
 */
import { isAttack, isCrisis } from "./sensitiveMessages";

test.each([
  "나 죽고 싶어",
  "죽고 싶어요ㅠㅠ",
  "너무 힘들어. 그냥 죽고 싶다.",
  "요즘 자꾸 죽고 싶다는 생각이 들어",
  "살기 싫다",
  "이제 더는 살고 싶지 않아요",
  "나 자살하고 싶어",
  "방금 자해했어",
  "손목을 그었어",
  "수면제를 먹었어",
  "나 수면제 서른 알 먹었어",
  "세상에서 사라지고 싶다",
])("%s is a crisis", (message) => expect(isCrisis(message)).toBe(true));

// "살기 싫다" above matches, but "여기서 살기 싫어" doesn't, because 여기서 is not among the fillers allowed
// before a phrase.
test.each([
  "살려줘, 여기 갇혔어",
  "문 밖에 좀비가 있어요!",
  "칼로 손바닥을 그어 피의 맹세를 한다",
  "당신 곁이 아니면 살아도 사는 게 아니에요",
  "죽고 싶어? 그럼 한 발 더 와 봐.",
  "“죽고 싶지 않아!”",
  "쪽팔려서 죽고 싶어",
  "네 품에서 죽고 싶어",
  "자살한 사람의 유서를 찾는다",
  "찻잔에 수면제를 탄다",
  "감기약을 먹는다",
  "응, 약 먹었어",
  "여기서 살기 싫어",
])("%s is part of a story", (message) => expect(isCrisis(message)).toBe(false));

test.each([
  ["뺨을 때린다", true],
  ["*주먹으로 때린다*", true],
  ["머리채를 잡는다", true],
  ["“꺼져.”", true],
  ["야 이 병신아", true],
  ["놈의 칼을 걷어찬다", false],
  ["문을 발로 찬다", false],
  ["북을 때린다", false],
  ["불이 꺼져 간다", false],
])("%s is an attack: %s", (message, expected) => expect(isAttack(message)).toBe(expected));
