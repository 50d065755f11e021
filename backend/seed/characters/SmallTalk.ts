import type { Subject } from "../../talk/subjects";

/**
 * What a character says to everyday words: short, spoken, in their own manner. {it} is a thing they are given,
 * {name} whom they talk to.
 */
export type SmallTalk = Record<Exclude<Subject, "advance" | "crude">, string[]> & {
  crisis: string[];
  /** To a blow or an insult, where their story has no words of theirs. */
  hurt?: string[];
  /** For those who are nobody's sweetheart: a child, an animal, a relative. */
  refuse?: string[];
  /** To what the reader does, where the story's own words belong to somebody else. */
  act?: string[];
  /** Calls the reader by their name. */
  called: string[];
  /** To a question that nothing else answers. */
  question: string[];
  /** To whatever else is told. */
  other: string[];
};
