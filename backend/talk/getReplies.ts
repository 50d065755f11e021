import type { Mood, Voice } from "../seed/characters/Voice";
import { findMood } from "./findMood";

/** What fits after most answers: it comes in where the same mood has been answered before. */
const ALWAYS_FITTING: Mood[] = ["other", "question", "story", "bored"];

/** Three things to say after an answer; those to the same mood change from turn to turn. */
export function getReplies({ replies }: Voice, asked: string | undefined, turn: number): string[] {
  const mood = asked === undefined ? "story" : findMood(asked);
  if (!ALWAYS_FITTING.includes(mood)) return replies[mood];
  const others = ALWAYS_FITTING.filter((each) => each !== mood).flatMap((each) => replies[each]);
  const choices = [replies[mood][turn % 3], others[turn % others.length], others[(turn + 4) % others.length]];
  return [...new Set(choices.filter((text) => text !== undefined))];
}
