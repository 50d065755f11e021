import type { Area } from "../../core/Area";
import { notFound } from "../../core/HttpError";
import { presentCharacter, presentStory } from "./present";

export const contentRoutes: Area = ({ world, services: { tavio } }) => {
  tavio.open.get("/stories/:storyId", ({ user, params }) => {
    const story = world.catalogue.stories.get(params.storyId);
    if (!story || (story.visibility === "private" && story.zorliUid !== user?.zorliUid))
      throw notFound("story");
    return presentStory(world, story, user);
  });

  tavio.open.get("/characters/:characterId", ({ user, params }) => {
    const character = world.catalogue.characters.get(params.characterId);
    if (!character) throw notFound("character");
    return presentCharacter(world, character, user);
  });
};
