/*
 * Lists the stories and characters that the signed-in user has liked, the latest like first. Ids
 * from the user's actions are resolved to records, filtered by access, cut to a page and only then
 * presented.
 */
import type { Area } from "../../core/createService";
import { paginate } from "../../core/input";
import type { Account } from "../accounts/accounts";
import { mayFind } from "./access";
import { presentCharacter, presentStory } from "./present";

/** Liked works that are still visible. */
export const likedRoutes: Area = ({ world, services: { tavio } }) => {
  const { stories, characters } = world.catalogue;
  // Likes of stories and characters share one list of ids. Those not found in the given map are
  // dropped, which separates the two kinds.
  const findLiked = <Work>(works: Map<string, Work>, user: Account) =>
    world.userActions.of(user.id, "like").flatMap((id) => works.get(id) ?? []);

  tavio.get("/stories/me/liked", ({ user, query }) => {
    const wantsAdult = query.isAdultOnly === "true";
    // `isAdultOnly` keeps only adult stories and `isSafetyOnly` removes them, so both together
    // give an empty list.
    const liked = findLiked(stories, user).filter(
      (story) =>
        mayFind(world, user, story, wantsAdult) &&
        (story.isAdult ? query.isSafetyOnly !== "true" : !wantsAdult),
    );
    const { items, nextCursor } = paginate(liked, query, 18);
    return { stories: items.map((story) => presentStory(world, story, user)), nextCursor };
  });

  tavio.get("/characters/me/liked", ({ user, query }) => {
    const liked = findLiked(characters, user).filter((character) => mayFind(world, user, character));
    const { items, nextCursor } = paginate(liked, query);
    return { characters: items.map((character) => presentCharacter(world, character, user)), nextCursor };
  });
};
