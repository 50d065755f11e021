/** What a reader does with a message. */
export type Move = "ask" | "refuse" | "give" | "touch" | "act" | "say";

/** A scene that moves the story on. Its replies are what the reader may want to do next. */
export type StoryScene = {
  text: string;
  replies: [string, string, string];
};

export type StoryEnding = {
  /** Its place, where it has none. */
  id?: string;
  name: string;
  /** Tells readers on the way how to come to it. */
  hint: string;
  /** Fits the messages of those who follow the hint. */
  sign: RegExp;
  epilogue: string;
};

/** What is answered to messages that a sign fits. */
export type Topic = [sign: RegExp, answers: string[]];

/**
 * A story's own words. {lead}, {it}, {old}, {said} and {name} are filled in; a particle is written {lead|이/가}.
 * {it}: the thing at hand. {old}: a thing that the reader once gave. {said}: words of theirs. {name}: their name.
 * Scenes and their replies know {lead} only.
 */
export type StoryWords = {
  id: string;
  /** The thing at hand before the reader has brought one. */
  thing: string;
  /** The reader's counterpart takes in what was done or said: one or two sentences, no event. */
  reactions: Record<Move, string[]>;
  /** May follow a reaction that was used before. */
  tails: string[];
  /** What happens when a suggested reply is taken, by the reply's text. */
  answers?: Record<string, string>;
  /** Answers, in the counterpart's voice, to what this story's readers ask about. */
  topics: Topic[];
  /** The counterpart comes back to a thing or to words of the reader's. */
  recalls: string[];
  /** Five acts. Within the first four the order differs from room to room. */
  acts: StoryScene[][];
  /** To advances, from those who are nobody's sweetheart: the young, the family, an animal. */
  refusals?: Topic[];
  /** To somebody who wants to die, with the number 109. */
  grave: string[];
  /** To a blow or an insult. */
  hurt: string[];
  /** Life after the last act, in this order. */
  afterwards: StoryScene[];
  /** The last act takes the counterpart away: nobody reacts any more. */
  isLeadGone?: boolean;
  /** What it can end with, common to rare. */
  endings: StoryEnding[];
};
