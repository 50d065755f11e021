import type { Refusal } from "../seed/stories/StoryWords";

/** The answers to what a message touches on. */
export const getHeard = (topics: Refusal[], message: string): string[] => [
  ...new Set(topics.filter(([sign]) => sign.test(message)).flatMap(([, answers]) => answers)),
];
