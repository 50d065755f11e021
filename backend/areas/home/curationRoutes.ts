/*
 * Answers the requests for complete lists of stories and characters: recommendations by taste, new
 * works, filtered stories and works of followed authors. The routes share one path: find the works
 * for the user, narrow or sort them, cut out a page, and only then present the remaining works.
 * Lists are continued by cursor, except those of followed authors, which use page numbers.
 */
import type { OriginalSortFilter } from "@/features/home/records";
import type { Area } from "../../core/createService";
import { paginate } from "../../core/input";
import type { StoredStory } from "../content/catalogue";
import type { StoredCharacter } from "../content/createCharacters";
import { presentCharacter, presentStory } from "../content/present";
import { createFollows } from "../follows";
import { isCertified, isNewcomer } from "../profiles/profiles";
import { sortWorks } from "../series/sortWorks";
import { findCharacters } from "./characters/findCharacters";
import { findMatches, findPartyStories, findStories } from "./findStories";
import { getTaste } from "./preferences";

/**
 * The sort texts are what a client sends back to the stories route, which hands them on to
 * sortWorks.
 */
const SORTS: OriginalSortFilter[] = [
  { name: "좋아요 많은 순", sort: "likeCount.desc", isDefault: true },
  { name: "대화 많은 순", sort: "totalMessageCount.desc", isDefault: false },
  { name: "최신순", sort: "createdAt.desc", isDefault: false },
];
/** Maximum number of new works in a list. */
const TRENDING_LENGTH = 30;

type Safety = { isAdultOnly?: string; isSafetyOnly?: string };
/**
 * isSafetyOnly wins over isAdultOnly: with both "true" the result is "false", so no adult works.
 * With neither, isAdult stays undefined and sets no limit.
 */
const toFilters = ({ isAdultOnly, isSafetyOnly }: Safety) => ({
  isAdult: isSafetyOnly === "true" ? "false" : isAdultOnly,
});

/** Pagination by page number. */
const getPage = <Work>(works: Work[], { page = 1, limit = 20 }: { page?: number; limit?: number }) => {
  // Page numbers start at 1 and become an offset for paginate: page 3 with a limit of 20 gives the
  // cursor "40". Number is needed because query values arrive as text.
  const { items } = paginate(works, { limit, cursor: String((Number(page) - 1) * Number(limit)) });
  return items;
};

/** Complete lists of the homes' sections. */
export const curationRoutes: Area = ({ world, services: { tavio } }) => {
  /** New works by certified or by other authors. */
  const pickTrending = <Work extends StoredStory | StoredCharacter>(works: Work[], type: string) =>
    works
      .filter(({ zorliUid }) => (type === "non-creator" ? isNewcomer : isCertified)(world, zorliUid))
      .slice(0, TRENDING_LENGTH);
  // Reads the followed authors once and returns a test for single works. It expects a zorliUid,
  // not an account id.
  const isFollowed = (viewer: string) => {
    const followed = world.part(createFollows).followedBy(viewer);
    return ({ zorliUid }: StoredStory | StoredCharacter) => followed.includes(zorliUid);
  };

  tavio.open.get("/story-recommendations/user-based", ({ user, query }) => {
    // An adult-only request skips the taste, as does a user without one; both get the stories in
    // the order "liked".
    const taste = query.isAdultOnly ? [] : getTaste(world, user);
    const stories = taste.length
      ? findMatches(world, user, taste, toFilters(query)).map(({ story }) => story)
      : findStories(world, user, { ...toFilters(query), order: "liked" });
    const { items, nextCursor } = paginate(stories, query, 18);
    return { stories: items.map((story) => presentStory(world, story, user)), nextCursor };
  });

  tavio.open.get("/story-recommendations/newbie", ({ user, query }) => {
    const { target, type } = query;
    const stories = findStories(world, user, { ...toFilters(query), target, order: "newest" });
    // The stories are sorted by date before pickTrending filters and cuts them, so the result is
    // the newest 30 that qualify. Any type but "non-creator", even a missing one, means certified
    // authors.
    return { stories: pickTrending(stories, type).map((story) => presentStory(world, story, user)) };
  });

  tavio.open.get("/character-recommendations/newbie", ({ user, query: { target, type } }) => {
    const characters = findCharacters(world, user, { target, order: "newest" });
    return {
      characters: pickTrending(characters, type).map((character) => presentCharacter(world, character, user)),
    };
  });

  tavio.open.get("/stories/original/filter", () => ({ filters: SORTS }));

  tavio.open.get("/stories", ({ user, query }) => {
    const { isOriginal, isPartyChatUsed, target, sort } = query;
    // Any text in isPartyChatUsed selects party stories, and isOriginal is then not considered.
    const found = isPartyChatUsed
      ? findPartyStories(world, user, { target, sort })
      : sortWorks(findStories(world, user, { isOriginal, target }), sort);
    const { items, nextCursor } = paginate(found, query, 18);
    return { stories: items.map((story) => presentStory(world, story, user)), nextCursor };
  });

  // Registered without open, unlike the routes above: user.zorliUid is read with no check for a
  // guest, so a signed-in user is required.
  tavio.get("/stories/me/following", ({ user, query }) => {
    const stories = findStories(world, user, { ...toFilters(query), order: "newest" });
    // Filtering comes before paging. The other way round, pages would shrink by the works of
    // authors the user doesn't follow.
    const followed = stories.filter(isFollowed(user.zorliUid));
    return { stories: getPage(followed, query).map((story) => presentStory(world, story, user)) };
  });

  tavio.get("/characters/me/following", ({ user, query }) => {
    const characters = findCharacters(world, user, { order: "newest" });
    const followed = characters.filter(isFollowed(user.zorliUid));
    return {
      characters: getPage(followed, query).map((character) => presentCharacter(world, character, user)),
    };
  });
};
