import type { StoredStory } from "./catalogue";
import type { StoredCharacter } from "./createCharacters";
import { getCreator } from "./workParts";

/** Makes a person the author of a work, for the worlds that scenarios begin with. */
export function giveTo(person: string, work: StoredStory | StoredCharacter | undefined) {
  const creator = getCreator(person);
  if (!work) return;
  work.creator = creator;
  if ("userId" in work) Object.assign(work, { userId: creator.userId, zorliUid: creator.zorliUid });
}
