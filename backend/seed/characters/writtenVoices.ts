import type { Voice } from "./Voice";

/** The voices of characters that readers have published, by their versions' ids. */
export const writtenVoices = new Map<string, Voice>();
