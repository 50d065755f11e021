import type { ImageSet } from "@/lib/ImageSet";
import { notFound } from "../../core/HttpError";
import { daysAgo } from "../../core/time";
import { type SeriesSeed, series as seeds } from "../../seed/series";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { canFind } from "../content/access";
import { getPictures } from "../content/workParts";

export type StoredSeries = {
  _id: string;
  name: string;
  description?: string;
  /** Id of the author. */
  zorliUid: string;
  cover: ImageSet | null;
  /** Uploaded by the author; the default one is shown otherwise. */
  headerImageUrl?: string;
  defaultHeaderUrl: string;
  storyIds: string[];
  fanficIds: string[];
  isOriginal: boolean;
  isPublished: boolean;
  subscriberCount: number;
  createdAt: string;
};

export const DEFAULT_HEADER = "/cdn/series/default_header.webp";
const FIRST_AGE_DAYS = 600;

/** Without the title, since lists show text over the picture. */
const getCover = ({ hasNoCover, header, stories: [first] }: SeriesSeed) => {
  const story = header?.story ?? first;
  return story && !hasNoCover ? getPictures("stories", story, "art") : null;
};

const toSeries = (seed: SeriesSeed, index: number): StoredSeries => ({
  _id: seed.id,
  name: seed.name,
  description: seed.description,
  zorliUid: seed.author,
  cover: getCover(seed),
  defaultHeaderUrl: seed.header ? `/cdn/series/${seed.id}/header.webp` : DEFAULT_HEADER,
  storyIds: seed.stories,
  fanficIds: seed.fanfics ?? [],
  isOriginal: seed.isOriginal ?? false,
  isPublished: seed.isPublished ?? true,
  subscriberCount: seed.followers,
  // Later series are newer.
  createdAt: daysAgo(FIRST_AGE_DAYS / (index + 1)),
});

export function createSeries() {
  const all = new Map(seeds.map((seed, index) => [seed.id, toSeries(seed, index)]));
  /** Removes stories from a series. Unpublishes it when it is empty. */
  const removeStories = (series: StoredSeries, storyIds: string[]) => {
    if (!series.storyIds.some((id) => storyIds.includes(id))) return;
    series.storyIds = series.storyIds.filter((id) => !storyIds.includes(id));
    series.isPublished &&= series.storyIds.length > 0;
  };
  return {
    all,
    removeStory(id: string) {
      for (const series of all.values()) removeStories(series, [id]);
    },
    isAmongOriginals: (id: string) =>
      [...all.values()].some(
        ({ isOriginal, isPublished, storyIds }) => isOriginal && isPublished && storyIds.includes(id),
      ),
    /** Subscriptions as "user series". */
    subscriptions: new Set(
      ["late-letters", "small-hours", "palace-supper", "after-the-quest"].map((id) => `user-jiu ${id}`),
    ),
    /** Saves a series. Its stories are removed from other series. */
    save(series: StoredSeries) {
      for (const other of all.values()) if (other._id !== series._id) removeStories(other, series.storyIds);
      all.set(series._id, series);
    },
    addSeeded(seed: SeriesSeed) {
      this.save(toSeries(seed, all.size));
    },
  };
}

/**
 * Unpublished series and those without visible stories are only visible to their author. Adult stories count as visible
 * here, since the app shows a notice about them.
 */
export const canSeeSeries = (world: World, series: StoredSeries, user?: Account): boolean =>
  series.zorliUid === user?.zorliUid ||
  (series.isPublished &&
    series.storyIds.some((id) => {
      const story = world.catalogue.stories.get(id);
      return story !== undefined && canFind(world, user, { ...story, isAdult: false });
    }));

export function findSeries(world: World, id: string, user?: Account): StoredSeries {
  const series = world.part(createSeries).all.get(id);
  if (!series || !canSeeSeries(world, series, user)) throw notFound("series");
  return series;
}
