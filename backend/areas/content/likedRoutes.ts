import type { Area } from "../../core/Area";
import { paginate } from "../../core/paginate";
import type { Account } from "../accounts/accounts";
import { isListed, maySeeAdult, presentCharacter, presentStory } from "./present";

/** What somebody likes, as far as they may still see it. */
export const likedRoutes: Area = ({ world, services: { tavio } }) => {
  const findLiked = <Work extends Parameters<typeof isListed>[2]>(works: Map<string, Work>, user: Account) =>
    world.marks
      .of(user.id, "like")
      .flatMap((id) => works.get(id) ?? [])
      .filter((work) => isListed(world, user, work));

  tavio.get("/stories/me/liked", ({ user, query }) => {
    const isWanted = ({ isAdult }: { isAdult: boolean }) =>
      isAdult ? query.isSafetyOnly !== "true" && maySeeAdult(world, user) : query.isAdultOnly !== "true";
    const liked = findLiked(world.catalogue.stories, user).filter(isWanted);
    const { items, nextCursor } = paginate(liked, query, 18);
    return { stories: items.map((story) => presentStory(world, story, user)), nextCursor };
  });

  tavio.get("/characters/me/liked", ({ user, query }) => {
    const { items, nextCursor } = paginate(findLiked(world.catalogue.characters, user), query);
    return { characters: items.map((character) => presentCharacter(world, character, user)), nextCursor };
  });
};
