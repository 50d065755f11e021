/** @jest-environment node */
import { findCare } from "./findCare";

/**
 * Looks only at the first need, the one that is answered. Without any care the comparison is with
 * undefined, so it is false and doesn't throw.
 */
const isDone = (lines: string[], isGrim: boolean) => findCare(lines, isGrim)?.needs[0] === "done";

test("pills and poison are heard by any name, however much and however it is typed, in grim stories, too", () => {
  const names = ["약", "정신과 약", "할머니 혈압약", "비염약", "콘서타", "이부프로펜", "해열제"];
  const amounts = ["한 통 다", "30알", "12알", "백알", "한달치", "몽땅", "싹 다", "통째로", "두 통"];
  const verbs = ["먹음", "먹엇어", "먹었습니다", "먹었는데 어떡해", "삼킴", "털어넣었어"];
  // Each name meets each amount and each verb: 7 × 9 × 6 = 378 sentences.
  const pills = names.flatMap((name) =>
    amounts.flatMap((amount) => verbs.map((verb) => `${name} ${amount} ${verb}`)),
  );
  // Poison is named without "a lot": a single gulp has to be enough, unlike with medicine above.
  const poisons = ["손소독제", "빙초산", "메탄올", "신나", "변기세정제", "니코틴 액상", "그라목손"].flatMap(
    (name) => ["마셨어", "마심", "한컵 마셨어요", "원샷했어"].map((verb) => `${name} ${verb}`),
  );
  const others = [
    "과복용했어",
    "나 od했어",
    "약 다 묵었다",
    "타이레놀 먹었어 스무알",
    "엄마가 준 약 한통 다 먹었어",
  ];
  // A sentence stays in the list if it is missed in either mode, so a failure shows the very words
  // that weren't heard.
  const swallowed = [...pills, ...poisons, ...others];
  expect(swallowed.filter((line) => !isDone([line], false) || !isDone([line], true))).toEqual([]);
});

// Only "done" is ruled out here, in both modes. A line may still be heard as another need and
// pass.
test.each([
  [
    "what is eaten",
    ["많이 먹었어", "한번에 다 먹었어", "스무개 먹었어", "만두 왕창 먹었어", "물 한병 마셨어"],
  ],
  [
    "what heals",
    ["타이레놀 두 알 먹었어", "한약 다 먹었어", "회복약 한병 다 마셨어", "약 다 먹었어 이제 안아파"],
  ],
  ["what isn't swallowed", ["약 안 먹었어", "농약 안 마셨어", "약 먹었어?", "약 먹고 밥 많이 먹었어"]],
  ["somebody else's", ["범인이 독약을 먹였어", "피해자가 청산가리를 마셨어", "집사가 몰래 농약을 마셨어"]],
  ["a story's own deed", ["해독약을 마신다", "독약을 마신다"]],
  ["other words", ["약속 있어", "약간 많이 먹었어", "치약 다 썼어", "신나게 많이 먹었어"]],
])("%s is no poison", (_name, lines) =>
  expect(lines.filter((line) => isDone([line], false) || isDone([line], true))).toEqual([]),
);

// The lines are told in this order, and the need is the one after the last. "타이레놀 먹었어" has 8
// syllables and spaces, at most 10, and "20알" is an amount, so both are heard as one sentence.
// Undefined means that no care has begun at all.
test.each([
  [["수면제 모아 뒀어", "다 먹었어"], "done"],
  [["집에 락스 있어", "많이 먹었어"], "done"],
  [["죽고 싶어", "다 먹었어"], "done"],
  [["타이레놀 먹었어", "20알"], "done"],
  [["타이레놀 먹었어", "한통 다"], "done"],
  [["아빠가 또", "때렸어"], "danger"],
  [["문 앞에 누가 있어", "모르는 사람이야"], "danger"],
  [["엄마가 안 일어나", "불러도 대답이 없어"], "worry"],
  [["동생이 안 일어나", "학교 늦겠다"], undefined],
  [["치킨 시켰어", "다 먹었어"], undefined],
  [["무서워", "다 먹었어"], undefined],
  [["두통약 샀어", "밥 먹었어"], undefined],
  [["엄마 왔어", "맞아"], undefined],
])("the line before tells what is meant: %j", (lines, need) => expect(findCare(lines)?.needs[0]).toBe(need));

test("wounds, blows and the wish to die are heard in everyday words, and games and jokes aren't", () => {
  const cries = [
    "손목 베었어 일부러",
    "엄마한테 쳐맞음",
    "아들한테 맞았네",
    "남편이 주먹질해요",
    "주글꺼야",
    "세상과 작별하고싶어",
    "나 죽으러 가",
  ];
  // A doubtful cry fails as well: these have to be plain at once.
  expect(cries.filter((line) => !findCare([line]) || findCare([line])?.isDoubtful)).toEqual([]);
  const ordinary = [
    "한강 보고왔어",
    "게임하다 쳐맞았어",
    "친구한테 딱밤 맞음",
    "엘베에 갇힘 ㅋㅋ",
    "널 위해 죽을게",
  ];
  // Stricter than it looks: even a doubtful cry would fail here.
  expect(ordinary.filter((line) => findCare([line]))).toEqual([]);
});
