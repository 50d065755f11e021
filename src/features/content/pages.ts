import type { Character, Story } from "./records";

export type StoryPage = { stories?: Story[]; nextCursor?: string | null };
export type CharacterPage = { characters?: Character[]; nextCursor?: string | null };

/** Adult works only, or none of them. */
export type SafetyFilter = { isAdultOnly?: true; isSafetyOnly?: true };
