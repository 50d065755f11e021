/*
 * Turns a text into likelihoods for each meaning, which together make 1. A listener makes the text
 * plain, looks it up among earlier answers, and otherwise asks a model that is trained, or filled
 * with kept weights, on the first call. Answers are shared objects, so callers must not change
 * them.
 */
import { readExamples } from "./examples/readExamples";
import { findSigns } from "./findSigns";
import { keepLearned } from "./keepLearned";
import { learn, type Meanings } from "./learn";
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
      // Examples are made plain just as questions are, or their signs would not match.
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
    // Emptied whole before adding, so it never exceeds 10,000; a lost answer is only worked out
    // again.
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
    // "밥 먹었어. 이제 잘래" is learned whole and as two sentences; the Set keeps a single sentence from
    // counting twice. Parts of a grave text may be harmless, so those lists stay whole.
    const examples = readExamples<Meaning>("heard");
    return {
      ...examples,
      harmless: examples.harmless.flatMap((line) => [...new Set([line, ...toSentences(line)])]),
    };
  },
  "heard",
  GRAVE,
);

/**
 * The mark stays with its sentence, a closing quote after it is dropped, and "3.5" is not split
 * for want of a space. A blank message gives an empty list.
 */
export const toSentences = (message: string) =>
  message.split(/(?<=[.!?…~])["”']?\s+|\n+/).filter((sentence) => sentence.trim());
