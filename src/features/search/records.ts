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

/** How a search was started. */
export type SearchEntryPoint = "url" | "search_bar" | "recent" | "popular" | "hashtag";

export type SearchSortFilter = { name: string; value: ContentSortKey };

/** A story or a character as searches and profiles list it. */
export type ContentSearchItem = {
  /** Of the entry. The work's own id is `sourceId`. */
  _id: string;
  sourceId?: string;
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

/** `tag` has no "#"; `count` works wear it. */
export type TagSearchItem = { tag: string; count: number };

type Page = { totalCount: number; nextCursor?: string | null };
export type ContentSearchPage = Page & { contents: ContentSearchItem[] };
export type ProfileSearchPage = Page & { profiles: ProfileSearchItem[] };
export type TagSearchPage = Page & { tags: TagSearchItem[] };

type ContentSummary = { totalCount: number; sortFilters?: SearchSortFilter[] };

/** The first results of each kind. */
export type SearchResultsPreview = Partial<{
  storyResult: ContentSummary;
  characterResult: ContentSummary;
  seriesResult: StorySeriesSearchPage;
  profileResult: ProfileSearchPage;
  tagResult: TagSearchPage;
}>;

/** For whom the most searched words are ranked. */
export type SearchTarget = "male" | "female" | "all";
export type PopularKeyword = { keyword: string; ranking: number };
export type PopularKeywords = { keyword: PopularKeyword[]; target?: SearchTarget };
