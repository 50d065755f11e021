/** What the counterpart does while they speak. */
export const beats = [
  "{lead|이/가} 고개를 들었다.",
  "{lead|은/는} 잠시 말을 골랐다.",
  "{lead|이/가} 한 걸음 다가왔다.",
  "{lead}의 입꼬리가 아주 조금 올라갔다.",
  "{lead|은/는} 대답보다 먼저 숨을 골랐다.",
  "{lead|이/가} 눈을 두 번 깜빡였다.",
  "{lead|은/는} 소매 끝을 만지작거렸다.",
  "{lead|이/가} 목소리를 낮췄다.",
  "{lead|은/는} 딴 데를 보는 척했다.",
];

/** The same where romance has no place. */
export const nearBeats = [
  "{lead|이/가} 고개를 끄덕였다.",
  "{lead|은/는} 눈이 없어지게 웃었다.",
  "{lead|이/가} 콧등을 긁었다.",
  "{lead|은/는} 손에 든 것을 내려놓았다.",
  "{lead|이/가} 허리를 폈다.",
  "{lead|은/는} 자리를 조금 내주었다.",
  "{lead|이/가} 어깨를 한 번 으쓱했다.",
  "{lead|은/는} 주머니를 뒤적였다.",
  "{lead|이/가} 헛기침을 했다.",
];

/** May follow what was told before, so that it isn't the same again. */
export const tails = [
  "어디선가 문 닫히는 소리가 났다.",
  "바람이 방향을 바꿨다.",
  "그림자가 한 뼘 길어졌다.",
  "잠깐, 아무 소리도 나지 않았다.",
  "멀리서 누가 웃었다.",
  "불빛이 한 번 흔들렸다.",
];

/** The counterpart comes back to what the reader gave or said. */
export const recalls = [
  "{lead|이/가} {old|을/를} 꺼내 보였다. 아직 가지고 있었다.",
  "‘{said}.’ {lead|이/가} 내가 한 말을 그대로 되뇌었다. 제 말처럼 자연스러웠다.",
  '"{name}." {lead|이/가} 이름을 불렀다. 할 말은 그다음에 생각하는 얼굴이었다.',
  "{old|이/가} {lead}의 손에서 조금 닳아 있었다. 자주 꺼내 본 모양이었다.",
  "{lead|은/는} ‘{said}’라는 말을 어딘가에 적어 둔 것 같았다. 나보다 정확하게 기억했다.",
];
