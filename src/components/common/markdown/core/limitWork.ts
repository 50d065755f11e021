import type { Token } from "marked";
import { weighToken } from "./weighToken";

/** What a text's beginning has cost so far, and how long it is. */
export type Work = { spent: number; length: number };

/** No short text needs more than this, and no writer more for each of the characters that follow. */
const FREE = 100;
const FOR_EACH_CHARACTER = 1 / 16;
/** Must be free again before a drawn block follows a plain one: else they would take turns. */
const PAUSE = 30;

/** Blocks that are drawn as one, with the work up to their end. */
export type Piece = { tokens: Token[]; work: Work; isPlain: boolean };

/**
 * Blocks that ask for far more work than they have words stand as typed, one after the other in one piece. It depends
 * on what stands before them only, so that a text that streams in ends like the same text at once.
 */
export function limitWork(tokens: Token[], before: Work): Piece[] {
  let work = before;
  const pieces: Piece[] = [];
  for (const token of tokens) {
    const length = work.length + token.raw.length;
    const spent = work.spent + weighToken(token);
    const last = pieces.at(-1);
    const isTooMuch = spent > FREE + length * FOR_EACH_CHARACTER - (last?.isPlain ? PAUSE : 0);
    const isPlain = token.type === "space" ? last?.isPlain === true : isTooMuch;
    work = { length, spent: isPlain ? work.spent : spent };
    if (isPlain && last?.isPlain) {
      last.tokens.push(token);
      last.work = work;
    } else {
      pieces.push({ tokens: [token], work, isPlain });
    }
  }
  return pieces;
}
