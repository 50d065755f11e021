import type { StoredStory } from "./catalogue";
import type { StoredCharacter } from "./createCharacters";

/** Makes a person the author of a work, for the worlds that scenarios begin with. */
export function giveTo(person: string, work: StoredStory | StoredCharacter | undefined) {
  if (work) work.zorliUid = person;
}
