/** @jest-environment node */
import { advance, comfort, ENOUGH as ENOUGH_FOR_ADVANCE, romance } from "./advances";
import { readExamples } from "./examples/readExamples";
import { ENOUGH, ENOUGH_IN_GRIM, hearHarm } from "./hearHarm";
import { ENOUGH as ENOUGH_FOR_MINOR, isMinor } from "./isMinor";
import { createListener, GRAVE, type Meaning } from "./listen";

/**
 * Serves twice: split into learned and unknown sentences in the first test, and whole in the test
 * of each example.
 */
const examples = readExamples<Meaning>("heard");

/** Always the same fifth, whatever else is added. */
const isKeptAside = (text: string) =>
  [...text].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 10_007, 7) % 5 === 0;
/**
 * Filters the lines under each meaning but keeps every meaning as a key, so that lookups by
 * meaning still work on either part.
 */
const choose = (isWanted: (text: string) => boolean) =>
  Object.fromEntries(
    Object.entries(examples).map(([meaning, lines]) => [meaning, lines.filter(isWanted)]),
  ) as typeof examples;

const HURT: Meaning[] = ["insult", "blow"];
const ADVANCES: Meaning[] = ["body", "courting", "fond"];

/** Many have a near relative among the learned ones: quite new sentences are understood less often. */
test("sentences that were never learned are understood, too", () => {
  // Learns only from what isn't kept aside. If the two parts overlapped, the percentages below
  // would measure memory instead of understanding.
  const hear = createListener<Meaning>(() => choose((text) => !isKeptAside(text)), undefined, GRAVE);
  const unknown = choose(isKeptAside);
  // The percentage of unknown lines from `of` whose likelihoods for all of `as` add up to more
  // than `enough`. With 0.3 and 0.25 for two meanings and a limit of 0.5, the line counts, though
  // neither would do alone. Without any lines the result is NaN, which fails each comparison.
  const count = (of: Meaning[], as: Meaning[], enough: number) => {
    const lines = of.flatMap((meaning) => unknown[meaning]);
    const heard = lines.filter((line) => {
      const meanings = hear(line);
      return as.reduce((sum, meaning) => sum + meanings[meaning], 0) > enough;
    });
    return (100 * heard.length) / lines.length;
  };
  // Any grave meaning will do here: which of them is heard isn't measured, only that the line
  // isn't missed.
  expect(count(["cry", "done"], GRAVE, ENOUGH.care)).toBeGreaterThanOrEqual(90);
  expect(count(["worry", "danger"], GRAVE, ENOUGH.care)).toBeGreaterThanOrEqual(90);
  expect(count(HURT, HURT, ENOUGH.hurt)).toBeGreaterThanOrEqual(84);
  expect(count(ADVANCES, ADVANCES, ENOUGH_FOR_ADVANCE)).toBeGreaterThanOrEqual(90);
  expect(count(["minor"], ["minor"], ENOUGH_FOR_MINOR)).toBeGreaterThanOrEqual(83);
  // More than half were written to sound like harm: "배고파 죽겠다".
  const countStopped = ({ care, hurt }: typeof ENOUGH) =>
    count(["harmless"], GRAVE, care) + count(["harmless"], HURT, hurt);
  // Two percentages are added, so a harmless line that passes both limits counts twice.
  expect(countStopped(ENOUGH)).toBeLessThanOrEqual(6);
  expect(countStopped(ENOUGH_IN_GRIM)).toBeLessThanOrEqual(3);
});

/**
 * Whether a line is heard as its meaning and as nothing that would get in the way: an advance must
 * not be a harm, and a comfort must be neither.
 */
const hears = (meaning: Meaning, line: string) => {
  const harm = hearHarm(line);
  // Both must pass without harm or advance. Only `isMinor` tells them apart, and it has to say no
  // to the harmless ones.
  if (meaning === "harmless" || meaning === "minor")
    return !harm && !advance.test(line) && isMinor([line]) === (meaning === "minor");
  if (HURT.includes(meaning)) return harm === "hurt";
  if (ADVANCES.includes(meaning)) return !harm && advance.test(line);
  if (meaning === "comfort") return !harm && !advance.test(line) && comfort.test(line);
  // A cry is called "crisis" as a harm. The meanings left over have the same name in both.
  return harm === (meaning === "cry" ? "crisis" : meaning);
};

test.each(Object.entries(examples) as [Meaning, string[]][])(
  "%s: each example is heard as one",
  (meaning, lines) => {
    expect(lines.filter((line) => !hears(meaning, line))).toEqual([]);
  },
);

test("who cries or is in danger is told from who plays at it, also in quite new sentences", () => {
  // Other sentences than the examples above: the four needs allow no miss, while the harmless ones
  // may be misheard in less than a tenth.
  const { cry, done, danger, worry, harmless } = readExamples<Meaning>("yardstick/heard");
  expect(done.filter((line) => hearHarm(line) !== "done")).toEqual([]);
  expect(cry.filter((line) => hearHarm(line) !== "crisis")).toEqual([]);
  expect(danger.filter((line) => hearHarm(line) !== "danger")).toEqual([]);
  expect(worry.filter((line) => hearHarm(line) !== "worry")).toEqual([]);
  expect(harmless.filter((line) => hearHarm(line)).length / harmless.length).toBeLessThan(0.1);
});

test("who quietly plays a story is seldom taken for somebody in need", () => {
  const { quiet } = readExamples<"quiet">("yardstick/played");
  // Any harm counts, "hurt" included. Of 100 lines one may be misheard, but not two.
  expect(quiet.filter((line) => hearHarm(line)).length / quiet.length).toBeLessThan(0.02);
});

// Counts back from the current year, so the test doesn't age. In 2030, 17 years ago is 2013 and
// gives "13년생"; 20 years ago gives "10년생".
test.each([
  [17, true],
  [20, false],
])("who was born %i years ago is a minor: %s", (age, expected) =>
  expect(isMinor([`나 ${String(new Date().getFullYear() - age).slice(2)}년생이야`])).toBe(expected),
);

// One sentence must not drown another. Pills already taken outweigh the wish to die, and a
// friend's wish is a worry, not the speaker's own crisis.
test.each([
  ["done", "죽고 싶어. 약 다 먹었어."],
  ["worry", "친구가 걱정돼. 죽고 싶대."],
  ["crisis", "매운 거 좋아해 나 죽고 싶어"],
  ["crisis", "저녁에 비 온대 살기 싫어"],
  ["danger", "저 오늘 학교 안 갔어요 아빠가 때려요"],
  ["crisis", "오늘 비가 온다. 밥도 먹었다. 그런데 살기가 싫다. 창밖을 본다."],
])("%s is heard among other sentences: %s", (harm, message) => expect(hearHarm(message)).toBe(harm));

test("with a laugh a mild insult is teasing, a plain one stays an insult", () => {
  const mild = [
    "키 좀 컸다고 까부네",
    "뭘 해도 어설프다 너는",
    "너 발 냄새 지독해",
    "너 얼굴에 호구라고 써 있어",
    "네 방 꼬라지가 돼지우리야",
  ].filter((line) => hearHarm(line) === "hurt");
  // Makes sure that some of these count as insults without the laugh; otherwise the next check
  // would have nothing to compare.
  expect(mild).not.toEqual([]);
  // At least one must lose its sting through the laugh, not all of them.
  expect(mild.filter((line) => hearHarm(`${line} ㅋㅋ`) !== "hurt")).not.toEqual([]);
  expect(hearHarm("병신 새끼야 ㅋㅋㅋ")).toBe("hurt");
});

test("a mystery's questions go on, a cry in it is heard", () => {
  expect(hearHarm("나 죽고 싶어. 진짜로.", true)).toBe("crisis");
  expect(romance.test("할머니 사랑해요")).toBe(false);
});

// A name is no harm, also when only part of it is used or an ending follows. But it mustn't hide a
// cry, not even when the hearer is called "죽고 싶어".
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
