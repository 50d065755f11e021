/*
 * Presents a single character, with its messages and guide only if the viewer may open it. A
 * withdrawn one also loses its description and tags.
 */
import type { Character } from "@/features/content/records";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { isTakenBack, mayOpen } from "./access";
import type { StoredCharacter } from "./createCharacters";
import { presentCharacter } from "./present";

/** Viewers without access only get basic data. */
export function presentCharacterPage(
  world: World,
  stored: StoredCharacter,
  viewer: Account | undefined,
): Character {
  const character = presentCharacter(world, stored, viewer);
  if (!mayOpen(world, viewer, stored))
    return {
      ...character,
      ...(isTakenBack(viewer, stored) && { simpleDescription: "", tags: [] }),
      representativeComment: null,
    };
  // Read from the stored record because `presentCharacter` has already removed these fields.
  const { initialMessages, playGuide, updateInfo } = stored;
  return { ...character, initialMessages, playGuide, updateInfo };
}
