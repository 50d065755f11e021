import type { Area } from "../../core/createService";
import { notFound } from "../../core/HttpError";
import { paginate } from "../../core/input";
import { mayFind, mayOpen } from "./access";
import { findSimilar } from "./findSimilar";
import { presentCharacter, presentStory } from "./present";
import { presentStoryPage } from "./presentStoryPage";

export const contentRoutes: Area = ({ world, services: { tavio } }) => {
  const findStory = (id: unknown) => {
    const story = world.catalogue.stories.get(String(id));
    if (!story) throw notFound("story");
    return story;
  };

  tavio.open.get("/stories/:storyId", ({ user, params }) =>
    presentStoryPage(world, findStory(params.storyId), user),
  );

  tavio.open.get("/stories/:storyId/associated-characters", ({ user, params }) => {
    const story = findStory(params.storyId);
    const cast = mayOpen(world, user, story) ? world.catalogue.castOf(story._id) : [];
    return {
      characters: cast
        .flatMap((id) => world.catalogue.characters.get(id) ?? [])
        .filter((character) => mayFind(world, user, character))
        .map((character) => presentCharacter(world, character, user)),
    };
  });

  tavio.open.get("/story-recommendations/similar", ({ user, query }) => {
    const found = findSimilar(world, user, findStory(query.storyId), query.target);
    return { stories: paginate(found, query, 10).items.map((story) => presentStory(world, story, user)) };
  });
};
