import { banners } from "../../seed/home/banners";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import type { StoredStory } from "../content/catalogue";
import { createFollows } from "../follows";
import { isCertified, isNewcomer } from "../profiles/profiles";
import { findMatches, findStories } from "./lists";
import { getTaste } from "./taste";

const ROW_LENGTH = 12;
/** What stands whole behind "see more". */
const SHORT_ROW = 8;
const BANNERS = 4;
/** So many of a genre's best-loved works are left to the list that follows. */
const LEFT_TO_LIST = 3;
const RISING = 6;

/** Whether it belongs to another genre first. */
const isVisiting = (story: StoredStory, genre?: string) => Boolean(genre) && story.genre.name !== genre;

/** The stories in the rows of a genre's page: none shows what another one does. */
export function pickRows(world: World, viewer: Account | undefined, genre: string) {
  const shown = new Set<StoredStory>();
  const take = (stories: StoredStory[], count: number) => {
    const taken = stories.filter((story) => !shown.has(story)).slice(0, count);
    for (const story of taken) shown.add(story);
    return taken;
  };
  const find = (wish: Parameters<typeof findStories>[2]) => findStories(world, viewer, wish);
  const all = find({});
  const announced = (banners[genre] ?? []).flatMap(([id]) => all.find((story) => story._id === id) ?? []);

  if (genre === "추천") {
    const newest = find({ order: "newest" });
    const followed = viewer ? world.part(createFollows).followedBy(viewer.zorliUid) : [];
    return {
      popular: take(find({ period: "daily" }), ROW_LENGTH),
      banners: take(announced, BANNERS),
      originals: take(find({ isOriginal: "true", order: "liked" }), SHORT_ROW),
      // The choice is widest for those that come last.
      following: take(
        newest.filter(({ zorliUid }) => followed.includes(zorliUid)),
        SHORT_ROW,
      ),
      official: take(
        newest.filter(({ zorliUid }) => isCertified(world, zorliUid)),
        SHORT_ROW,
      ),
      newcomers: take(
        newest.filter(({ zorliUid }) => isNewcomer(world, zorliUid)),
        SHORT_ROW,
      ),
      matching: take(
        findMatches(world, viewer, getTaste(world, viewer)).map(({ story }) => story),
        SHORT_ROW,
      ),
    };
  }
  const loved = find({ genre })
    .filter((story) => !isVisiting(story, genre))
    .slice(0, LEFT_TO_LIST);
  const others = find({ genre, period: "live" })
    .filter((story) => !loved.includes(story))
    .sort((a, b) => Number(isVisiting(a, genre)) - Number(isVisiting(b, genre)));
  return {
    banners: take(announced, BANNERS),
    popular: take(others, RISING),
  };
}

/** A page's own list begins with what its rows don't show, then with the genre's own. */
export function findUnseenFirst(
  world: World,
  viewer: Account | undefined,
  { page, ...wish }: Parameters<typeof findStories>[2] & { page: string },
) {
  const seen = new Set<StoredStory>(Object.values(pickRows(world, viewer, page)).flat());
  const getPlace = (story: StoredStory) =>
    (seen.has(story) ? 2 : 0) + (isVisiting(story, wish.genre) ? 1 : 0);
  return findStories(world, viewer, wish).sort((a, b) => getPlace(a) - getPlace(b));
}
