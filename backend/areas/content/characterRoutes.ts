/*
 * Serves a character's page, its stories and similar characters, to guests as well as signed-in
 * users. Each handler looks up the character first, so an unknown id ends in a not-found error.
 * The rules in `access` then decide which details or related works this viewer gets, and the
 * presenters turn stored records into answers.
 */
import type { Character } from "@/features/content/records";
import type { Area } from "../../core/createService";
import { notFound } from "../../core/HttpError";
import { paginate } from "../../core/input";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { findCharacters } from "../home/characters/findCharacters";
import { canFind, canOpen, isWithdrawn } from "./access";
import type { StoredCharacter } from "./createCharacters";
import { presentCharacter, presentStory } from "./present";

/** Viewers without access only get basic data. */
function presentCharacterPage(world: World, stored: StoredCharacter, viewer: Account | undefined): Character {
  // `presentCharacter` leaves out messages, guide and update info. They are added back below from
  // the stored record, and only after the access check.
  const character = presentCharacter(world, stored, viewer);
  if (!canOpen(world, viewer, stored))
    return {
      ...character,
      ...(isWithdrawn(viewer, stored) && { simpleDescription: "", tags: [] }),
      representativeComment: null,
    };
  const { initialMessages, playGuide, updateInfo } = stored;
  return { ...character, initialMessages, playGuide, updateInfo };
}

/** Endpoints of character pages. */
export const characterRoutes: Area = ({ world, services: { tavio } }) => {
  // Takes unknown input: a missing id turns into the text "undefined" and is looked up like any
  // other.
  const find = (id: unknown) => {
    const character = world.catalogue.characters.get(String(id));
    if (!character) throw notFound("character");
    return character;
  };

  tavio.open.get("/characters/:characterId", ({ user, params }) =>
    presentCharacterPage(world, find(params.characterId), user),
  );

  tavio.open.get("/characters/:characterId/associated-stories", ({ user, params }) => ({
    stories: world.catalogue
      .storiesOf(find(params.characterId)._id)
      .filter((story) => canFind(world, user, story))
      .map((story) => presentStory(world, story, user)),
  }));

  tavio.open.get("/character-recommends/similar", ({ user, query }) => {
    const { _id, name, tags = [], genre } = find(query.characterId);
    // Two shared tags and the same genre make 2.5. A genre alone gives 0.5, which stays below the
    // minimum of 1, so at least one common tag is needed.
    const countShared = (other: { tags?: string[]; genre?: { _id: string } }) =>
      (other.tags ?? []).filter((tag) => tags.includes(tag)).length +
      (other.genre?._id === genre?._id ? 0.5 : 0);
    // Comparing names as well keeps out editions that share the character's name. Ties keep the
    // order of `findCharacters`, since sorting is stable.
    const similar = findCharacters(world, user, {})
      .filter((other) => other._id !== _id && other.name !== name && countShared(other) >= 1)
      .sort((a, b) => countShared(b) - countShared(a));
    // Only the items of the requested page are presented, not all matches.
    return {
      characters: paginate(similar, query, 10).items.map((other) => presentCharacter(world, other, user)),
    };
  });
};
