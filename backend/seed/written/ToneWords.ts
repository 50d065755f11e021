import type { SmallTalk } from "../characters/SmallTalk";
import type { Move } from "../stories/StoryWords";

/** Short lines that scenes leave to whoever stands beside the reader. */
export type Cue = "choose" | "hear" | "trust" | "odd" | "wait" | "ready" | "over";

/** How somebody talks whom a reader has made up, for each way of ending a sentence. {self} is their name. */
export type ToneWords = {
  small: Omit<SmallTalk, "crisis">;
  /** To what the reader does in a story. */
  moves: Record<Move, string[]>;
  cues: Record<Cue, string>;
  /** About something or somebody that the author has written about: {noun}. */
  about: string[];
  /** Before a story of their own life. */
  tale: string[];
};
