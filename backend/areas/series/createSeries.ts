import { series as seeds } from "../../seed/series";

export type StoredSeries = {
  _id: string;
  name: string;
  description?: string;
  /** The owner's account. */
  zorliUid: string;
  storyIds: string[];
  fanficIds: string[];
  isOriginal: boolean;
  isAdultOnly: boolean;
  isPublished: boolean;
  subscriberCount: number;
  createdAt: string;
};

const FIRST = Date.UTC(2026, 5, 1);
const MONTH_MS = 30 * 24 * 60 * 60 * 1000;

export function createSeries() {
  const all = new Map(
    seeds.map((seed, index): [string, StoredSeries] => [
      seed.id,
      {
        _id: seed.id,
        name: seed.name,
        description: seed.description,
        zorliUid: seed.author,
        storyIds: seed.stories,
        fanficIds: seed.fanfics ?? [],
        isOriginal: seed.isOriginal ?? false,
        isAdultOnly: seed.isAdultOnly ?? false,
        isPublished: seed.isPublished ?? true,
        subscriberCount: seed.followers,
        createdAt: new Date(FIRST + index * MONTH_MS).toISOString(),
      },
    ]),
  );
  return { all, subscriptions: new Set(["user-jiu late-letters", "user-jiu small-hours"]) };
}
