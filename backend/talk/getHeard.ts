import type { Topic } from "../seed/stories/StoryWords";

/** The answers to what a message touches on. */
export const getHeard = (topics: Topic[], message: string): string[] => [
  ...new Set(topics.filter(([sign]) => sign.test(message)).flatMap(([, answers]) => answers)),
];
