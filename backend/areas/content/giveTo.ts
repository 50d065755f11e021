import type { StoredStory } from "./catalogue";
import type { StoredCharacter } from "./createCharacters";

/** Changes a work's author, for scenarios. */
export function giveTo(person: string, work: StoredStory | StoredCharacter | undefined) {
  if (work) work.zorliUid = person;
}
