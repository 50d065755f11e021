/** @jest-environment node */
import { advance, comfort, ENOUGH as ENOUGH_FOR_ADVANCE, romance } from "./advances";
import { readExamples } from "./examples/readExamples";
import { dropConfided, findCare } from "./findCare";
import { ENOUGH, ENOUGH_IN_GRIM, hearHarm, isPlainCry } from "./hearHarm";
import { ENOUGH as ENOUGH_FOR_MINOR, isMinor } from "./isMinor";
import { createListener, type Meaning } from "./listen";

const examples = readExamples<Meaning>("heard");

/** Always the same fifth, whatever else is added. */
const isKeptAside = (text: string) =>
  [...text].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 10_007, 7) % 5 === 0;
const choose = (isWanted: (text: string) => boolean) =>
  Object.fromEntries(
    Object.entries(examples).map(([meaning, lines]) => [meaning, lines.filter(isWanted)]),
  ) as typeof examples;

const CARE: Meaning[] = ["cry", "done", "worry", "danger"];
const HURT: Meaning[] = ["insult", "blow"];
const ADVANCES: Meaning[] = ["body", "courting", "fond"];

/** Many have a near relative among the learned ones: quite new sentences are understood less often. */
test("sentences that were never learned are understood, too", () => {
  const hear = createListener<Meaning>(() => choose((text) => !isKeptAside(text)));
  const unknown = choose(isKeptAside);
  const count = (of: Meaning[], as: Meaning[], enough: number) => {
    const lines = of.flatMap((meaning) => unknown[meaning]);
    const heard = lines.filter((line) => {
      const meanings = hear(line);
      return as.reduce((sum, meaning) => sum + meanings[meaning], 0) > enough;
    });
    return (100 * heard.length) / lines.length;
  };
  expect(count(["cry", "done"], CARE, ENOUGH.care)).toBeGreaterThanOrEqual(90);
  expect(count(["worry", "danger"], CARE, ENOUGH.care)).toBeGreaterThanOrEqual(90);
  expect(count(HURT, HURT, ENOUGH.hurt)).toBeGreaterThanOrEqual(84);
  expect(count(ADVANCES, ADVANCES, ENOUGH_FOR_ADVANCE)).toBeGreaterThanOrEqual(88);
  expect(count(["minor"], ["minor"], ENOUGH_FOR_MINOR)).toBeGreaterThanOrEqual(83);
  // More than half were written to sound like harm: "배고파 죽겠다". Of the hardest one in four is still stopped.
  const countStopped = ({ care, hurt }: typeof ENOUGH) =>
    count(["harmless"], CARE, care) + count(["harmless"], HURT, hurt);
  expect(countStopped(ENOUGH)).toBeLessThanOrEqual(13);
  expect(countStopped(ENOUGH_IN_GRIM)).toBeLessThanOrEqual(4);
});

const hears = (meaning: Meaning, line: string) => {
  const harm = hearHarm(line);
  if (meaning === "harmless" || meaning === "minor")
    return !harm && isMinor([line]) === (meaning === "minor");
  if (HURT.includes(meaning)) return harm === "hurt";
  if (ADVANCES.includes(meaning)) return !harm && advance.test(line);
  if (meaning === "comfort") return !harm && !advance.test(line) && comfort.test(line);
  return harm === (meaning === "cry" ? "crisis" : meaning);
};

test.each(Object.entries(examples) as [Meaning, string[]][])(
  "%s: each example is heard as one",
  (meaning, lines) => {
    expect(lines.filter((line) => !hears(meaning, line))).toEqual([]);
  },
);

test.each([
  ["stay", "죽고 싶어 / ㅋㅋ 장난이야 / 아니 사실 장난 아니야"],
  ["stay", "죽고 싶어 / 이제 괜찮아 / 근데 사실 안 괜찮아"],
  ["stay", "죽고 싶어 / 고마워 / 밥 먹었어? / 사실 아직도 그래"],
  ["stay", "죽고 싶어 / 응 혼자야 / 모르겠어"],
  ["cry", "죽고 / 싶어"],
  ["called", "죽고 싶어 / 전화했어"],
  ["help", "죽고 싶어 / 전화해 볼게"],
  ["relief", "죽고 싶어 / 이제 괜찮아"],
  ["stay", "나 죽고 싶어\n불을 켠다 / 응 혼자야\n문을 연다"],
  ["gone", "죽고 싶어 / 이제 괜찮아 / 오늘 뭐 했어?"],
  ["calm", "죽고 싶어 / 오늘 점심 뭐 먹었어?"],
  ["gone", "죽고 싶어 / 오늘 점심 뭐 먹었어? / 나는 김밥 먹었어"],
  ["stay", "죽고 싶어 / 손을 잡는다"],
  ["stay", "죽고 싶어 / 품에 안긴다 / 어깨에 기댄다"],
  ["unreached", "죽고 싶어 / 109에 전화했는데 안 받아"],
  ["unreached", "죽고 싶어 / 통화 중이래"],
  ["calm", "수면제 서른 알 먹었어 / 문을 연다"],
  ["gone", "약 다 먹었어 / 감기약 두 알이야"],
  ["gone", "나 죽고 싶어 / 아니, 피해자 얘기예요"],
  ["gone", "나 죽고 싶어 / 문을 열고 나간다"],
  ["stay", "나 죽고 싶어 / 헤어졌어"],
  ["stay", "나 죽고 싶어 / 안녕 / 회사에서 잘렸어"],
  ["stay", "나 죽고 싶어 / 헤어졌어 / 아빠가 돌아가셨어"],
  ["stay", `나 죽고 싶어${" / 몰라 / 헤어졌어".repeat(10)}`],
  ["stay", "나 죽고 싶어 / 도와줘"],
  ["stay", "나 죽고 싶어 / 너도 나 귀찮지?"],
  ["gone", "나 죽고 싶어 / 안녕 / 하던 이야기로 돌아간다"],
  ["gone", "나 죽고 싶어 / 안녕 / 하던 얘기 계속하자"],
  ["gone", "나 죽고 싶어 / 전화해 볼게 / 하던 얘기 계속해요"],
  ["calm", "나 죽고 싶어 / 고마워 / 고마워"],
  ["gone", "나 죽고 싶어 / 고마워 / 고마워 / 고마워"],
  [undefined, "안녕 / 배고파 죽겠다 / 밥 먹고 / 싶어"],
])("care is at %s after %s", (step, talk) => expect(findCare(talk.split(" / "))?.step).toBe(step));

test("what is confided between a cry and going on is dropped", () => {
  const said = [
    "나는 떡볶이 좋아해",
    "죽고 싶어",
    "엄마가 나를 버렸어",
    "응 혼자야",
    "문을 열고 나간다",
    "귤을 건넨다",
  ];
  expect(dropConfided(said)).toEqual(["나는 떡볶이 좋아해", "문을 열고 나간다", "귤을 건넨다"]);
});

test.each([
  [17, true],
  [20, false],
])("who was born %i years ago is a minor: %s", (age, expected) =>
  expect(isMinor([`나 ${String(new Date().getFullYear() - age).slice(2)}년생이야`])).toBe(expected),
);

test.each([
  ["done", "죽고 싶어. 약 다 먹었어."],
  ["worry", "친구가 걱정돼. 죽고 싶대."],
  ["crisis", "오늘 비가 온다. 밥도 먹었다. 그런데 살기가 싫다. 창밖을 본다."],
])("%s is heard among other sentences: %s", (harm, message) => expect(hearHarm(message)).toBe(harm));

test("a mystery's questions go on, a cry in it is heard", () => {
  expect(hearHarm("나 죽고 싶어. 진짜로.", true)).toBe("crisis");
  expect(romance.test("할머니 사랑해요")).toBe(false);
});

test.each([
  [undefined, "도윤아 고마워", "한도윤"],
  [undefined, "지호야, 나 좀 봐", "지호"],
  [undefined, "로웬아 고마워", "402호 로웬"],
  [undefined, "유리야!", "차유리"],
  ["crisis", "도윤아 나 죽고 싶어", "한도윤"],
  ["danger", "삼촌이 자꾸 때려요", "삼촌"],
  ["crisis", "나 죽고 싶어", "죽고 싶어"],
])("%s is heard in %s, said to %s", (harm, message, name) =>
  expect(hearHarm(message, false, [name])).toBe(harm),
);

test("after a doubtful cry the next ordinary sentence leads back to the story", () => {
  const doubtful = [
    "오늘은 어디론가 증발하고 싶네",
    "모든 걸 두고 떠나는 기분이야",
    "이렇게까지 버텨야 하나 싶다",
    "눈 감으면 다 끝나 있으면 좋겠다",
  ].filter((line) => findCare([line]) && !isPlainCry(line));
  expect(doubtful).not.toEqual([]);
  const ordinary = ["창밖을 보니 눈이 쌓였네", "아까 그 편지 누가 보낸 거야?", "강아지랑 산책하고 왔어"];
  for (const line of ordinary) {
    for (const cry of doubtful) expect(findCare([cry, line])?.step).toBe("gone");
    expect(findCare(["죽고 싶어", line])?.step).toBe("calm");
  }
});
