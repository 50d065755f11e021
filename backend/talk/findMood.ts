import type { Mood } from "../seed/characters/Voice";
import { moods } from "./moods";

/** How a message is heard. */
export const findMood = (message: string): Mood =>
  (Object.keys(moods) as Mood[]).find((each) => moods[each].test(message)) ?? "other";
