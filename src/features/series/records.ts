/*
 * Describes series data as it travels between server, lists, search, pickers and the editor. Page
 * types pair a list with an optional `nextCursor`, and readers take the list out by its field
 * name, as `useInfiniteUserStorySeries` does with `storySeries`. `toSeriesCardData` builds a
 * `StorySeries` from a search item, so a new required field in `StorySeries` also needs a value
 * there. These are types alone, so nothing here checks a server answer at run time.
 */
import type { ContentVisibility, Creator, FanficInfo, OriginalInfo } from "@/features/content/records";
import type { ImageSet } from "@/lib/ImageSet";

export type StorySeries = {
  _id: string;
  name: string;
  description?: string | null;
  userId: string;
  zorliUid: string;
  creator: Creator;
  portraitImage: ImageSet | null;
  /** Fallback for `portraitImage`. */
  profileImage: ImageSet | null;
  headerImageUrl: string | null;
  headerImageType: "custom" | "default";
  original: OriginalInfo;
  /**
   * A series built by `toSeriesCardData` has false here and a `subscriberCount` of 0 whatever the
   * reader has subscribed to, because a search item carries neither.
   */
  isSubscribed: boolean;
  subscriberCount: number;
  /** In display order. */
  storyIds: string[];
  /**
   * Null can also mean "not known": `toSeriesCardData` sets it for search results, so null alone
   * doesn't prove that there is nothing to play.
   */
  firstPlayableStoryId: string | null;
  /**
   * For a search result this is its `storyCount`: a hit with 12 stories gets 12 here while its
   * `storyIds` stays empty, so don't count the ids instead.
   */
  visibleStoryCount?: number;
  seriesFanficCount?: number;
  visibility: ContentVisibility;
  status: string;
  disabledType: string | null;
  likeCount: number;
  totalMessageCount?: number;
  isAdultOnly: boolean;
  createdAt: string;
};

export type SeriesStoryItem = {
  _id: string;
  name: string;
  portraitImage?: ImageSet;
  profileImage: ImageSet;
  original: OriginalInfo;
  fanfic: FanficInfo;
  visibility: ContentVisibility;
  totalMessageCount: number;
  creator: Creator;
};

/**
 * `storyCount` is the one field that `StorySeries` doesn't have. `toSeriesCardData` takes it out
 * and spreads the rest, so a field added here lands in the card's series too.
 */
export type StorySeriesSearchItem = {
  _id: string;
  name: string;
  creator: Creator;
  likeCount: number;
  original: OriginalInfo;
  portraitImage: ImageSet | null;
  profileImage: ImageSet | null;
  totalMessageCount: number;
  storyCount: number;
};

/** A story the user can add to a series. */
export type SelectableStory = {
  _id: string;
  name: string;
  simpleDescription: string;
  tags?: string[];
  portraitImage?: ImageSet;
  profileImage: ImageSet;
  visibility: ContentVisibility;
  totalMessageCount: number;
  isSelected: boolean;
  /** Selecting it removes it from its current series. */
  isInOtherSeries: boolean;
  original?: OriginalInfo;
};

/** A story in the series editor. */
export type SeriesEditStorySummary = {
  _id: string;
  name: string;
  portraitImage: ImageSet | null;
  profileImage: ImageSet | null;
  simpleDescription?: string;
  tags: string[];
  visibility: ContentVisibility;
  original?: OriginalInfo;
};

/**
 * Both images are required but may be null, so a "single-cover" picker result has to state each of
 * them.
 */
export type StorySeriesCover = { portraitImage: ImageSet | null; profileImage: ImageSet | null };

export type StorySeriesAddonCategory = { name: string; addonCount: number };
export type StoryAddon = { name: string; description: string; storyName: string };
export type StorySeriesAddonGroup = {
  groupKey: string;
  storyCount: number;
  representativeStoryAddon: StoryAddon;
};

/** For example "likeCount.desc". */
export type ContentSortKey = `${string}.${"asc" | "desc"}`;

export type SeriesStoryPage = {
  stories: SeriesStoryItem[];
  totalCount: number;
  nextCursor?: string | null;
};
export type StorySeriesPage = { storySeries: StorySeries[]; totalCount: number; nextCursor?: string | null };
export type StorySeriesSearchPage = {
  items: StorySeriesSearchItem[];
  totalCount: number;
  nextCursor?: string | null;
};
export type SelectableStoryPage = { stories: SelectableStory[]; nextCursor?: string | null };
export type StorySeriesAddonGroupPage = {
  groups: StorySeriesAddonGroup[];
  totalCount: number;
  nextCursor?: string | null;
};
export type StoryAddonPage = { items: StoryAddon[]; nextCursor?: string | null };

export type StorySeriesInput = {
  name: string;
  description: string;
  portraitImageUrl?: string;
  /** Only when creating a series. */
  initialStoryIds?: string[];
  /** Only when updating a series. */
  storyIds?: string[];
  /** Moves stories out of their current series. */
  force?: boolean;
  isPublishing?: boolean;
  isAgreedOriginal?: boolean;
};
/**
 * `Partial` makes even `name` optional, so `{ seriesId, name }` is a complete patch. Just
 * `seriesId` is required.
 */
export type StorySeriesPatch = Partial<StorySeriesInput> & {
  seriesId: string;
  headerImageUrl?: string;
  /**
   * A patch can ask for the default header but can't name "custom", although a `StorySeries` may
   * hold either.
   */
  headerImageType?: "default";
};
export type StorySeriesSubscription = { isSubscribed: boolean; subscriberCount: number };
/**
 * `reportType` is a plain string, so the compiler doesn't compare it with the values in
 * `STORY_SERIES_REPORT_ITEMS`.
 */
export type StorySeriesReport = { seriesId: string; reportType: string; reportReason?: string };

/** Result of a picker screen, passed to the series editor. */
export type PendingPickerResult =
  | { mode: "multi-add" | "create-seed"; storyIds: string[]; force: boolean }
  | { mode: "order"; storyIds: string[] }
  | ({ mode: "single-cover"; storyId: string; name?: string; simpleDescription?: string } & StorySeriesCover);
