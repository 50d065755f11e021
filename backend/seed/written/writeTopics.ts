import type { WorkText } from "../../areas/builder/WorkText";
import { fillKnown } from "../../talk/fillKnown";
import { findNouns } from "../../talk/findNouns";
import { type Subject, subjects } from "../../talk/subjects";
import type { SmallTalk } from "../characters/SmallTalk";
import type { Topic } from "../stories/StoryWords";
import { tones } from "./tones";
import { toPlain, toSentences } from "./toSentences";

/** Everyday words that the counterpart takes up inside a story, too. */
const EVERYDAY = [
  "crisis",
  "danger",
  "name",
  "thanks",
  "sorry",
  "comfort",
  "hungry",
  "joke",
  "praise",
  "greet",
] as const satisfies (Subject & keyof SmallTalk)[];

const YOUNG =
  /초등|중학|고등|중[1-3]|고[1-3]|학생|열[한두세네]? ?(?:다섯|여섯|일곱|여덟)? ?살|1[0-8]살|꼬마|소년|소녀|미성년/;

/** Whether nobody in it may be courted: a story at school, or one whose people are young. */
const isYoung = ({ genre, cast, situation, opening }: WorkText) =>
  genre === "school" || YOUNG.test([situation, opening, ...cast.map(({ manner }) => manner)].join(" "));

const quote = (line: string) => `"${line}"`;

const escapeSign = (word: string) => new RegExp(word.replace(/[.*+?^${}()|[\]\\]/g, "\\$&"));

/** What readers may ask about: the things and people that the author has written of. */
export function writeTopics(text: WorkText): { thing: string; topics: Topic[] } {
  const { cast, situation, opening, intro, events } = text;
  const [lead, ...others] = cast;
  const name = toPlain(lead?.name ?? "");
  const tone = tones[lead?.tone ?? "polite"];
  const told = [situation, opening, intro, ...events].join("\n");
  const names = cast.map((each) => toPlain(each.name));
  const own = (lead?.lines ?? []).map(toPlain);
  const isName = (noun: string) => names.some((each) => each.includes(noun) || noun.includes(each));
  const nouns = [
    ...new Set([...findNouns(told), ...text.tags.map(toPlain), ...own.flatMap((line) => findNouns(line, 1))]),
  ].filter((noun) => noun.length > 1 && !isName(noun));
  const sentences = toSentences(situation);
  const talkAbout = (noun: string) =>
    [
      ...own.filter((line) => line.includes(noun)),
      ...tone.about.map((line) => fillKnown(line, { noun })),
    ].map(quote);

  const everyday = EVERYDAY.map(
    (subject): Topic => [
      subjects[subject],
      tone.small[subject].map((line) => quote(fillKnown(line, { self: name }))),
    ],
  );
  const people = others
    .filter((other) => toPlain(other.name))
    .map((other): Topic => {
      const called = toPlain(other.name);
      return [
        escapeSign(called),
        [
          ...(other.manner ? [`${called}. ${toPlain(other.manner)} 내가 아는 것은 거기까지였다.`] : []),
          ...talkAbout(called),
          ...other.lines.map(
            (line) => `"${toPlain(line)}" ${fillKnown("{called|이/가} 끼어들었다.", { called })}`,
          ),
        ],
      ];
    });
  const things = nouns.map((noun): Topic => {
    const known = sentences.find((sentence) => sentence.includes(noun) && !sentence.includes('"'));
    return [
      escapeSign(noun),
      [...talkAbout(noun), ...(known ? [`{lead|은/는} 그 말에 잠시 멈췄다. ${known}`] : [])],
    ];
  });
  const refusals: Topic[] = isYoung(text) ? [[/사귀|키스|뽀뽀|연애|애인/, tone.refuse.map(quote)]] : [];
  return { thing: nouns[0] ?? "주머니 속 동전", topics: [...refusals, ...everyday, ...people, ...things] };
}
