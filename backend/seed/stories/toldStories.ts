import type { Opened } from "./openStory";

/** What stories are told from, by id: those read so far, and those that readers have published. */
export const toldStories = new Map<string, Promise<Opened>>();
