import type { ImageSet } from "@/lib/ImageSet";
import { daysAgo } from "../../core/time";
import { type SeriesSeed, series as seeds } from "../../seed/series";
import { getPictures } from "../content/workParts";

export type StoredSeries = {
  _id: string;
  name: string;
  description?: string;
  /** The owner's account. */
  zorliUid: string;
  cover: ImageSet | null;
  /** What the author has chosen, else the default one is shown. */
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

/** Without letters: lists write the number of its works over the picture. */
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
  // Each is younger than the one before it, and none lies in the future.
  createdAt: daysAgo(FIRST_AGE_DAYS / (index + 1)),
});

export function createSeries() {
  const all = new Map(seeds.map((seed, index) => [seed.id, toSeries(seed, index)]));
  /** Takes stories out of a series. One that has none left isn't published any more. */
  const takeOut = (series: StoredSeries, storyIds: string[]) => {
    if (!series.storyIds.some((id) => storyIds.includes(id))) return;
    series.storyIds = series.storyIds.filter((id) => !storyIds.includes(id));
    series.isPublished &&= series.storyIds.length > 0;
  };
  return {
    all,
    removeStory(id: string) {
      for (const series of all.values()) takeOut(series, [id]);
    },
    isAmongOriginals: (id: string) =>
      [...all.values()].some(
        ({ isOriginal, isPublished, storyIds }) => isOriginal && isPublished && storyIds.includes(id),
      ),
    /** "user series" */
    subscriptions: new Set(
      ["late-letters", "small-hours", "palace-supper", "after-the-quest"].map((id) => `user-jiu ${id}`),
    ),
    /** Keeps a series. A story is part of one only. */
    save(series: StoredSeries) {
      for (const other of all.values()) if (other._id !== series._id) takeOut(other, series.storyIds);
      all.set(series._id, series);
    },
    plant(seed: SeriesSeed) {
      this.save(toSeries(seed, all.size));
    },
  };
}
