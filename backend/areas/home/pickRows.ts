import { banners } from "../../seed/home";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import type { StoredStory } from "../content/catalogue";
import { createFollows } from "../follows";
import { isCertified, isNewcomer } from "../profiles/profiles";
import { findMatches, findStories } from "./findStories";
import { getTaste } from "./preferences";

const ROW_LENGTH = 12;
/** For rows with a link to the complete list. */
const SHORT_ROW = 8;
const BANNER_COUNT = 4;
/** Number of popular works that only appear in the list below the rows. */
const LIST_ONLY_COUNT = 3;
const RISING_LENGTH = 6;

/** Whether the story's main genre is another one. */
const hasOtherMainGenre = (story: StoredStory, genre?: string) =>
  Boolean(genre) && story.genre.name !== genre;

/** Stories of a page's rows, without duplicates. */
export function pickRows(world: World, viewer: Account | undefined, genre: string) {
  const shown = new Set<StoredStory>();
  const take = (stories: StoredStory[], count: number) => {
    const taken = stories.filter((story) => !shown.has(story)).slice(0, count);
    for (const story of taken) shown.add(story);
    return taken;
  };
  const find = (filters: Parameters<typeof findStories>[2]) => findStories(world, viewer, filters);
  const all = find({});
  const announced = (banners[genre] ?? []).flatMap(([id]) => all.find((story) => story._id === id) ?? []);

  if (genre === "추천") {
    const newest = find({ order: "newest" });
    const followed = viewer ? world.part(createFollows).followedBy(viewer.zorliUid) : [];
    return {
      popular: take(find({ period: "daily" }), ROW_LENGTH),
      banners: take(announced, BANNER_COUNT),
      originals: take(find({ isOriginal: "true", order: "liked" }), SHORT_ROW),
      // Fill rows with few candidates first.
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
  const listOnly = find({ genre })
    .filter((story) => !hasOtherMainGenre(story, genre))
    .slice(0, LIST_ONLY_COUNT);
  const others = find({ genre, period: "live" })
    .filter((story) => !listOnly.includes(story))
    .sort((a, b) => Number(hasOtherMainGenre(a, genre)) - Number(hasOtherMainGenre(b, genre)));
  return {
    banners: take(announced, BANNER_COUNT),
    popular: take(others, RISING_LENGTH),
  };
}

/** Sorts stories of the rows above the list to its end, and stories with the genre as main genre to its start. */
export function findUnseenFirst(
  world: World,
  viewer: Account | undefined,
  { page, ...filters }: Parameters<typeof findStories>[2] & { page: string },
) {
  const seen = new Set<StoredStory>(Object.values(pickRows(world, viewer, page)).flat());
  const getPlace = (story: StoredStory) =>
    (seen.has(story) ? 2 : 0) + (hasOtherMainGenre(story, filters.genre) ? 1 : 0);
  return findStories(world, viewer, filters).sort((a, b) => getPlace(a) - getPlace(b));
}
