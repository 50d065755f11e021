import type { StoryWords } from "./StoryWords";

export type Opened = { lead: string; words: StoryWords };

/** What stories are told from: those read so far, and each version of those that readers have published. */
export const toldStories = new Map<string, Promise<Opened>>();
