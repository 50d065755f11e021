import type { WorkText } from "../../areas/builder/WorkText";
import { fillKnown } from "../../talk/fillKnown";
import { findNouns } from "../../talk/findNouns";
import { subjects } from "../../talk/subjects";
import type { Topic } from "../stories/StoryWords";
import { isNear } from "./isNear";
import { nearWords } from "./nearWords";
import { tones } from "./tones";
import { toPlain } from "./toSentences";

/** Everyday words that the counterpart takes up inside a story, too. */
const EVERYDAY = [
  "name",
  "thanks",
  "sorry",
  "comfort",
  "hungry",
  "joke",
  "praise",
  "greet",
] as const satisfies (keyof typeof subjects)[];

const quote = (line: string) => `"${line}"`;

export const escapeSign = (word: string) => new RegExp(word.replace(/[.*+?^${}()|[\]\\]/g, "\\$&"));

/** What readers may ask about: the things and people that the author has written of. */
export function writeTopics(text: WorkText): { thing: string; topics: Topic[] } {
  const { cast, situation, opening, intro, events } = text;
  const [lead, ...others] = cast;
  const name = toPlain(lead?.name ?? "");
  const tone = tones[lead?.tone ?? "polite"];
  const small = { ...tone.small, ...(isNear(text) && nearWords[lead?.tone ?? "polite"].small) };
  const told = [situation, opening, intro, ...events].join("\n");
  const names = cast.map((each) => toPlain(each.name));
  const own = (lead?.lines ?? []).map(toPlain);
  const isName = (noun: string) => names.some((each) => each.includes(noun) || noun.includes(each));
  const nouns = [...new Set([...findNouns(told), ...own.flatMap((line) => findNouns(line, 1))])].filter(
    (noun) => !isName(noun),
  );
  /** The author's lines first; the manner has another one for each. */
  const talkAbout = (noun: string, index: number) =>
    [
      ...own.filter((line) => line.includes(noun)),
      fillKnown(tone.about[index % tone.about.length] ?? "", { noun }),
    ].map(quote);

  const everyday = EVERYDAY.map(
    (subject): Topic => [
      subjects[subject],
      small[subject].map((line) => quote(fillKnown(line, { self: name }))),
    ],
  );
  const people = others
    .filter((other) => toPlain(other.name))
    .map((other, index): Topic => {
      const called = toPlain(other.name);
      return [
        escapeSign(called),
        [
          ...talkAbout(called, index),
          ...other.lines.map(
            (line) => `"${toPlain(line)}" ${fillKnown("{called|이/가} 끼어들었다.", { called })}`,
          ),
        ],
      ];
    });
  const things = nouns.map((noun, index): Topic => [escapeSign(noun), talkAbout(noun, index)]);
  return { thing: nouns[0] ?? "주머니 속 동전", topics: [...everyday, ...people, ...things] };
}
