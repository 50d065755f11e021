import type { Area } from "../../core/Area";
import { HttpError, notFound } from "../../core/HttpError";
import { maySeeAdult, presentCharacter, presentStory } from "./present";

export const contentRoutes: Area = ({ world, services: { tavio } }) => {
  tavio.open.get("/stories/:storyId", ({ user, params }) => {
    const story = world.catalogue.stories.get(params.storyId);
    if (!story || (story.visibility === "private" && story.zorliUid !== user?.zorliUid))
      throw notFound("story");
    if (story.isAdult && !maySeeAdult(world, user)) {
      throw new HttpError(403, "성인 인증이 필요한 작품이에요", { code: "ADULT_ONLY" });
    }
    return presentStory(world, story, user);
  });

  tavio.open.get("/characters/:characterId", ({ user, params }) => {
    const character = world.catalogue.characters.get(params.characterId);
    if (!character) throw notFound("character");
    return presentCharacter(world, character, user);
  });
};
