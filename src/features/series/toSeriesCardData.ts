import type { StorySeries, StorySeriesSearchItem } from "./records";

/** A found series as its card takes it. What a search doesn't tell is left empty. */
export const toSeriesCardData = ({ storyCount, ...found }: StorySeriesSearchItem): StorySeries => ({
  ...found,
  portraitImage: found.portraitImage ?? null,
  visibleStoryCount: storyCount,
  userId: found.creator.userId ?? "",
  zorliUid: found.creator.zorliUid,
  createdAt: "",
  disabledType: null,
  firstPlayableStoryId: null,
  headerImageUrl: null,
  headerImageType: "default",
  isAdultOnly: false,
  isSubscribed: false,
  status: "active",
  visibility: "public",
  storyIds: [],
  subscriberCount: 0,
});
