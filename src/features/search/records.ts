/*
 * Declares the shapes of search data: found items, the pages they arrive in, a preview across all
 * kinds, and popular keywords. It has types only, with no runtime checks. Many fields of a work
 * are optional, so code that reads them has to bring its own fallbacks.
 */
import type {
  ContentBadge,
  ContentVisibility,
  Creator,
  FanficInfo,
  OriginalInfo,
} from "@/features/content/records";
import type { ContentSortKey, StorySeriesSearchPage } from "@/features/series/records";
import type { ContentCategory } from "@/lib/contentCategory";
import type { ImageSet } from "@/lib/ImageSet";

/**
 * How a search was started, sent as `entry_point` with the result event.
 */
export type SearchEntryPoint = "url" | "search_bar" | "recent" | "popular" | "hashtag";

export type SearchSortFilter = { name: string; value: ContentSortKey };

/** A story or character in search results and profiles. */
export type ContentSearchItem = {
  /** Id of the search entry. `sourceId` is the work's id. */
  _id: string;
  /**
   * May be missing; a press on such a card is logged but opens no screen.
   */
  sourceId?: string;
  /**
   * Card events treat a missing type as a story, yet a press then opens no screen.
   */
  type?: ContentCategory;
  name?: string;
  simpleDescription?: string;
  tags?: string[];
  creator?: Creator;
  isAdult?: boolean;
  hasImage?: boolean;
  badges?: ContentBadge[];
  profileImage?: ImageSet;
  portraitImage?: ImageSet;
  original?: Pick<OriginalInfo, "isOriginal">;
  fanfic?: Pick<FanficInfo, "isFanfic">;
  visibility?: ContentVisibility;
  totalMessageCount?: number;
};

export type ProfileSearchItem = {
  _id: string;
  zorliUid: string;
  nickname?: string;
  introduction?: string | null;
  profileImage?: ImageSet;
  followerCount?: number;
  contentCount?: number;
};

/** `tag` has no "#". `count` is the number of works with it. */
export type TagSearchItem = { tag: string; count: number };

/**
 * The cursor can be null or absent, so code that looks for a next page must handle both.
 */
type Page = { totalCount: number; nextCursor?: string | null };
export type ContentSearchPage = Page & { contents: ContentSearchItem[] };
export type ProfileSearchPage = Page & { profiles: ProfileSearchItem[] };
export type TagSearchPage = Page & { tags: TagSearchItem[] };

/**
 * Has a count and sorts but no items: the works themselves come from the content search query,
 * while series, profiles and tags bring a page along.
 */
type ContentSummary = { totalCount: number; sortFilters?: SearchSortFilter[] };

/**
 * A kind may be absent altogether, which differs from a result with a count of 0.
 */
export type SearchResultsPreview = Partial<{
  storyResult: ContentSummary;
  characterResult: ContentSummary;
  seriesResult: StorySeriesSearchPage;
  profileResult: ProfileSearchPage;
  tagResult: TagSearchPage;
}>;

/** Target audience of the popular keywords. */
export type SearchTarget = "male" | "female" | "all";
export type PopularKeyword = { keyword: string; ranking: number };
/**
 * Here `keyword` is the ranked list, while in each entry it is the word itself.
 */
export type PopularKeywords = { keyword: PopularKeyword[]; target?: SearchTarget };
