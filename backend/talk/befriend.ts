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
  "왜 그랬어?",
  "나랑 놀러 가자",
];
/** What any friend is told: the answers are about that, and mean no more than they say. */
const CONFIDED = [
  "제 이름은 지우예요",
  "오늘 친구랑 싸웠어",
  "엄마한테 혼났어",
  "시험 망쳤어",
  "내일 시험이라 떨려",
  "넘어졌어",
  "배 아파",
  "무서운 꿈 꿨어",
  "잠이 안 와",
  "외로워",
  "추워",
  "배고파",
  "숙제 하기 싫어",
  "나 오늘 생일이야",
];
const MISSED = /내 ?생각|보고 ?싶[었어]/;
const LOVE = /이상형|첫사랑|(?:여자|남자) ?친구|여친|남친|애인|연애/;
const COLD = /추[워웠]|춥|시려/;
const NAME = /(?:내|제|나의|저의) ?이름은/;
const BIRTHDAY = /(?:오늘|내일|나|저|내|제) ?(?:\S+ )?생일(?:이[야에다]|이에요|인데|임)/;
const FOUGHT = /싸웠|다퉜|다투었/;
const FELL = /넘어졌|넘어져서|부딪[혔쳤]/;
const WHY = /왜 ?(?:\S+ )?(?:봐|쳐다|그래|그랬|그러|웃)/;
const OUTING = /가자|놀러 ?[가갈]|놀자|산책|여행/;
/** A day at school isn't one at the office. */
const OFFICE = /회사|직장|직원|[출퇴]근|월급|야근|맡은 일/;

const isFriendly = (line: string) => !isIntimate(line) && !OFFICE.test(line);
const isPlain = (line: string) => !isSweet(line) && !OFFICE.test(line);
const keepPlain = (texts: string[]) => {
  const plain = texts.filter(isPlain);
  return plain.length ? plain : texts.filter(isFriendly);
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
        .map(([sign, answers]): Topic => {
          const isConfided = CONFIDED.some((said) => sign.test(said));
          return [sign, answers.filter(isConfided ? isFriendly : isPlain)];
        })
        .filter(([, answers]) => answers.length > 0),
      [NAME, forYoung.name],
      [BIRTHDAY, forYoung.birthday],
      [FOUGHT, forYoung.fought],
      [FELL, forYoung.fell],
      [WHY, forYoung.why],
      [COLD, forYoung.cold],
      [OUTING, forYoung.outing],
    ],
    everyday: everyday && {
      subjects: {
        ...keepPlainIn(everyday.subjects),
        love: forYoung.kind,
        invite: forYoung.outing,
        advance: [],
        crude: [],
      },
      deeds: { ...keepPlainIn(everyday.deeds), touch: forYoung.touch },
    },
    replies: { ...replies, affection: replies.bored },
  };
}
