/*
 * Turns stored series and their stories into the records that the app gets, as seen by one viewer.
 * `findVisible` picks the stories that this viewer may know of, and `presentSeries` derives the
 * counts, sums and first story from them, so two viewers can get different numbers for the same
 * series. `toSearchItem` shortens an already presented series and therefore keeps that view.
 */
import type { SeriesStoryItem, StorySeries, StorySeriesSearchItem } from "@/features/series/records";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { canFind } from "../content/access";
import type { StoredStory } from "../content/catalogue";
import { describeAuthor } from "../profiles/profiles";
import { createSeries, type StoredSeries } from "./createSeries";

type Viewer = Account | undefined;

/** Filters stories that the viewer can find. Authors also find their own unpublished ones. */
export function findVisible(world: World, viewer: Viewer, ids: string[]): StoredStory[] {
  // Ids without a story vanish here, and the order of the given ids is kept.
  return ids
    .flatMap((id) => world.catalogue.stories.get(id) ?? [])
    .filter(
      (story) =>
        canFind(world, viewer, story) || (story.status === "active" && story.zorliUid === viewer?.zorliUid),
    );
}

const sum = (stories: StoredStory[], field: "likeCount" | "totalMessageCount") =>
  stories.reduce((total, story) => total + story[field], 0);

export function presentSeries(world: World, stored: StoredSeries, viewer: Viewer): StorySeries {
  // Includes stories hidden from the viewer, because `isAdultOnly` describes the whole series.
  // Someone who can find none of three adult stories gets a count of 0 and still `isAdultOnly:
  // true`.
  const all = stored.storyIds.flatMap((id) => world.catalogue.stories.get(id) ?? []);
  const stories = findVisible(world, viewer, stored.storyIds);
  // Undefined when nothing is visible; the profile picture and the first playable story are null
  // then.
  const [first] = stories;
  const creator = describeAuthor(world, stored.zorliUid);
  return {
    _id: stored._id,
    name: stored.name,
    description: stored.description,
    userId: creator.userId ?? "",
    zorliUid: stored.zorliUid,
    creator,
    portraitImage: stored.cover,
    profileImage: first?.profileImage ?? null,
    headerImageUrl: stored.headerImageUrl ?? stored.defaultHeaderUrl,
    headerImageType: stored.headerImageUrl ? "custom" : "default",
    original: { isOriginal: stored.isOriginal, isFanficEnabled: stored.isOriginal },
    isSubscribed: world.part(createSeries).subscriptions.has(`${viewer?.id} ${stored._id}`),
    subscriberCount: stored.subscriberCount,
    storyIds: stored.storyIds,
    firstPlayableStoryId: first?._id ?? null,
    visibleStoryCount: stories.length,
    seriesFanficCount: findVisible(world, viewer, stored.fanficIds).length,
    visibility: stored.isPublished ? "public" : "private",
    status: "active",
    disabledType: null,
    likeCount: sum(stories, "likeCount"),
    totalMessageCount: sum(stories, "totalMessageCount"),
    isAdultOnly: all.length > 0 && all.every(({ isAdult }) => isAdult),
    createdAt: stored.createdAt,
  };
}

/**
 * Takes no viewer and checks no access, so callers choose beforehand which stories to show.
 */
export const presentSeriesStory = (world: World, story: StoredStory): SeriesStoryItem => ({
  _id: story._id,
  name: story.name,
  portraitImage: story.portraitImage,
  profileImage: story.profileImage,
  original: story.original,
  fanfic: story.fanfic,
  visibility: story.visibility,
  totalMessageCount: story.totalMessageCount,
  creator: describeAuthor(world, story.zorliUid),
});

/**
 * Missing counts become 0. Three visible stories and two visible fanfics give a `storyCount` of 5.
 */
export const toSearchItem = (found: StorySeries): StorySeriesSearchItem => ({
  _id: found._id,
  name: found.name,
  creator: found.creator,
  likeCount: found.likeCount,
  original: found.original,
  portraitImage: found.portraitImage,
  profileImage: found.profileImage,
  totalMessageCount: found.totalMessageCount ?? 0,
  // Same number as on the series' page.
  storyCount: (found.visibleStoryCount ?? 0) + (found.seriesFanficCount ?? 0),
});
