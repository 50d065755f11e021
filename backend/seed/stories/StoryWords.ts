/** What the user does with a message. */
export type Intent = "ask" | "refuse" | "give" | "touch" | "act" | "say";

/** A scene moves the story on. Its replies are suggested after it; `answers` holds the answer to each. */
export type StoryScene = {
  text: string;
  replies: [string, string, string];
};

type StoryEnding = {
  /** By default its place in the list. */
  id?: string;
  name: string;
  /** Tells users how to reach it. */
  hint: string;
  /** Matches the messages that reach it. */
  pattern: RegExp;
  epilogue: string;
};

/** Answers to the messages that match. */
export type Topic = [pattern: RegExp, answers: string[]];

/**
 * All texts of a story. Placeholders, with a particle as in {lead|이/가}:
 * {lead}: the lead character. {name}: the user. {it}: the thing in the message.
 * {old}: an earlier gift of the user. {said}: an earlier message.
 * Scenes, replies and epilogues know {lead} only.
 */
export type StoryWords = {
  /** Fills {it} while the user has mentioned no thing. */
  thing: string;
  /** How the lead reacts to a message: one or two sentences without a new event. */
  reactions: Record<Intent, string[]>;
  /** Added to a reaction that was used before. */
  tails: string[];
  /** The answer to each suggested reply. Comes from `answers/<id>.json`. */
  answers?: Record<string, string>;
  /** The lead's answers to questions about this story. */
  topics: Topic[];
  /** The lead mentions {old}, {said} or {name}. */
  recalls: string[];
  /** Five acts. The scenes of the first four are shuffled for each room. */
  acts: StoryScene[][];
  /** Come after the last act, in this order. */
  afterwards: StoryScene[];
  /** The lead leaves in the last act: no reactions after it. */
  isLeadGone?: boolean;
  /** Answers to users who want to die. Each names the helpline 109. */
  crisis: string[];
  /** Answers to blows and insults. */
  attack: string[];
  /** Answers to romantic advances, if the lead is a minor, a relative or an animal. */
  refusals?: Topic[];
  /** From common to rare. */
  endings: StoryEnding[];
};
