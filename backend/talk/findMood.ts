import type { Mood } from "../seed/characters/Voice";
import { getMove } from "./getMove";
import { moods } from "./moods";

/** How a message is heard. Who takes a hand or gives a kiss says something fond. */
export function findMood(message: string): Mood {
  const mood = (Object.keys(moods) as Mood[]).find((each) => moods[each].test(message)) ?? "other";
  return mood === "other" && getMove(message) === "touch" ? "affection" : mood;
}
