import type { Area } from "../../core/createService";
import { notFound } from "../../core/HttpError";
import { paginate } from "../../core/input";
import { findCharacters } from "../home/characters/findCharacters";
import { mayFind } from "./access";
import { presentCharacter, presentStory } from "./present";
import { presentCharacterPage } from "./presentCharacterPage";

/** Endpoints of character pages. */
export const characterRoutes: Area = ({ world, services: { tavio } }) => {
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
      .filter((story) => mayFind(world, user, story))
      .map((story) => presentStory(world, story, user)),
  }));

  tavio.open.get("/character-recommends/similar", ({ user, query }) => {
    const { _id, name, tags = [], genre } = find(query.characterId);
    const countShared = (other: { tags?: string[]; genre?: { _id: string } }) =>
      (other.tags ?? []).filter((tag) => tags.includes(tag)).length +
      (other.genre?._id === genre?._id ? 0.5 : 0);
    const similar = findCharacters(world, user, {})
      .filter((other) => other._id !== _id && other.name !== name && countShared(other) >= 1)
      .sort((a, b) => countShared(b) - countShared(a));
    return {
      characters: paginate(similar, query, 10).items.map((other) => presentCharacter(world, other, user)),
    };
  });
};
