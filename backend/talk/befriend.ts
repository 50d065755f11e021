import type { Voice } from "../seed/characters/Voice";
import type { Topic } from "../seed/stories/StoryWords";
import { played as forYoung } from "./forYoung";
import { isIntimate, isSweet, isTender } from "./isTender";

/** Who is asked these answers a sweetheart, in whatever words. */
const COURTED = [
  "나 예뻐?",
  "우리 무슨 사이야?",
  "나랑 사귀자",
  "여자친구 있어?",
  "첫사랑 있어?",
  "안아 줘",
  "쳐다본다",
];
const MISSED = /내 ?생각|보고 ?싶[었어]/;
const LOVE = /이상형|첫사랑|(?:여자|남자) ?친구|여친|남친|애인|연애/;
const OUTING = /가자|놀러 ?[가갈]|놀자|산책|여행/;
/** A day at school isn't one at the office. */
const OFFICE = /회사|직장|직원|[출퇴]근|월급|야근|맡은 일/;

const isPlain = (line: string) => !isSweet(line) && !OFFICE.test(line);
/** Where nothing would be left, what is merely friendly may stay. */
const keepPlain = (texts: string[]) => {
  const plain = texts.filter(isPlain);
  return plain.length ? plain : texts.filter((text) => !isIntimate(text));
};

const keepPlainIn = <Name extends string>(lists: Record<Name, string[]>) =>
  Object.fromEntries(
    Object.entries<string[]>(lists).map(([name, texts]) => [name, keepPlain(texts)]),
  ) as Record<Name, string[]>;

/** How a character talks with somebody who is no grown-up: everything that they say comes from here. */
export function befriend(voice: Voice): Voice {
  const { lines, starts, tales, topics, everyday, replies } = voice;
  const isCourted = ([sign]: Topic) =>
    COURTED.some((asked) => sign.test(asked)) || /^\^[^(]*/.exec(sign.source)?.some(isIntimate);
  return {
    ...voice,
    lines: { ...keepPlainIn(lines), affection: forYoung.kind },
    starts: [...starts.filter(isPlain), ...lines.bored.filter(isPlain)],
    // Scenes of a story stand alone, what a character tells of their own life goes together.
    tales: everyday
      ? tales
          .flat()
          .filter(isPlain)
          .map((part) => [part])
      : tales.filter((parts) => !parts.some(isTender)),
    topics: [
      [MISSED, forYoung.kind],
      [LOVE, forYoung.love],
      ...topics
        .filter((topic) => !isCourted(topic))
        .map(([sign, answers]): Topic => [sign, answers.filter(isPlain)])
        .filter(([, answers]) => answers.length > 0),
      [OUTING, forYoung.outing],
    ],
    everyday: everyday && {
      subjects: { ...keepPlainIn(everyday.subjects), love: forYoung.kind, advance: [], crude: [] },
      deeds: { ...keepPlainIn(everyday.deeds), touch: forYoung.touch },
    },
    replies: { ...replies, affection: replies.bored },
  };
}
