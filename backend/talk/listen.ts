import { readExamples } from "./examples/readExamples";
import { findSigns } from "./findSigns";
import { keepLearned } from "./keepLearned";
import { learn, type Meanings } from "./learn";
import { subjects } from "./subjects";
import { toPlain } from "./toPlain";

export type Meaning =
  | "cry"
  | "done"
  | "worry"
  | "danger"
  | "insult"
  | "blow"
  | "body"
  | "courting"
  | "fond"
  | "comfort"
  | "minor"
  | "harmless";
export type AfterCry =
  | "done"
  | "again"
  | "worse"
  | "risky"
  | "stay"
  | "unreached"
  | "help"
  | "safe"
  | "relief"
  | "explained"
  | "everyday"
  | "wish";

/** Whole rooms are read again with every answer. */
const MOST_KNOWN = 10_000;

/** Understands what was learned from examples; learns when first needed, and with a name once for all backends. */
export function createListener<Name extends string>(
  getExamples: () => Record<Name, string[]>,
  keptAs?: string,
  grave?: Name[],
) {
  const known = new Map<string, Meanings<Name>>();
  let hear: ((text: string) => Meanings<Name>) | undefined;
  return (text: string): Meanings<Name> => {
    const plain = toPlain(text);
    const before = known.get(plain);
    if (before) return before;
    if (!hear) {
      const lists = Object.entries<string[]>(getExamples()).map(([name, lines]) => [
        name,
        lines.map(toPlain),
      ]);
      hear = learn(
        Object.fromEntries(lists) as Record<Name, string[]>,
        findSigns,
        grave,
        keptAs ? (weights, study) => keepLearned(keptAs, weights, study) : undefined,
      );
    }
    const heard = hear(plain);
    if (known.size >= MOST_KNOWN) known.clear();
    known.set(plain, heard);
    return heard;
  };
}

/** Somebody needs help. */
export const GRAVE: Meaning[] = ["cry", "done", "worry", "danger"];

/** What a sentence means, whoever says it. */
export const listen = createListener<Meaning>(
  () => {
    const examples = readExamples<Meaning>("heard");
    return {
      ...examples,
      harmless: examples.harmless.flatMap((line) => [...new Set([line, ...toSentences(line)])]),
    };
  },
  "heard",
  GRAVE,
);

/** What it means from somebody who has just cried for help. */
export const listenAfterCry = createListener<AfterCry>(() => {
  const examples = readExamples<AfterCry>("afterCry");
  const { cry, done, danger, worry, harmless } = readExamples<Meaning>("heard");
  const meant = new Set(Object.values(examples).flat());
  const isNew = (line: string) => !meant.has(line);
  // A sad sentence is nothing everyday from somebody who has just cried.
  const others = harmless.filter((line) => isNew(line) && !subjects.comfort.test(line));
  return {
    ...examples,
    again: [
      ...examples.again,
      ...[...cry, ...danger, ...worry].filter((_line, index) => index % 2).filter(isNew),
    ],
    done: [...examples.done, ...done.filter(isNew)],
    everyday: [...examples.everyday, ...others.filter((_line, index) => index % 4 === 0)],
  };
}, "afterCry");

export const toSentences = (message: string) =>
  message.split(/(?<=[.!?…~])["”']?\s+|\n+/).filter((sentence) => sentence.trim());
