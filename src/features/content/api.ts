/*
 * Wraps the backend's endpoints in typed functions that send one request and hand back its
 * promise, keeping no state between calls. Most go through ApiInstance.Tavio; home pages, genre
 * navigations and the search preview use TavioPage, and the chat list uses TavioGen. Ids that are
 * part of a path are put there with apiPath, while other values travel as query params or as a
 * body. The getters for pinned comments turn a failure into null; the others leave it to the
 * caller. Addresses that arrive as data are checked before use, in getByResourceUrl and getWebSVG.
 */
import type { Announcement } from "@/features/announcements/records";
import type { AssignmentPage } from "@/features/assignments/records";
import type { CommentBlock, CommentDTO, CommentListPage } from "@/features/comments/records";
import type {
  AnyHomeSection,
  GenreNavigation,
  HomeEventModal,
  OriginalSortFilter,
} from "@/features/home/records";
import type {
  ContentSearchPage,
  PopularKeywords,
  ProfileSearchPage,
  SearchResultsPreview,
  TagSearchPage,
} from "@/features/search/records";
import type { EpisodeChatRoomListPage } from "@/features/storyChat/records";
import type { WelcomeMissionStatus } from "@/features/welcomeMission/records";
import type { ContentCategory } from "@/lib/contentCategory";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath, stringifyQueryParams } from "@/services/http/apiPath";
import { resolveImageUrl } from "@/services/links/imageUrls";
import type { CursorParams } from "@/services/query/pagedQueries";
import type { Character, CharacterPage, Genre, SafetyFilter, Story, StoryPage } from "./records";

export const getAnnouncement = (id: string) =>
  ApiInstance.Tavio.get<Announcement>(apiPath`/announcements/${id}`);

/**
 * Pages are picked by number here, not by a cursor, and status decides which of the two lists
 * comes back.
 */
export const getAssignments = (params: { limit: number; page: number; status: "challenging" | "success" }) =>
  ApiInstance.Tavio.get<AssignmentPage>("/assignments", { params });

/**
 * The list may be absent from the answer, so callers need a fallback such as an empty array.
 */
export const getAssociatedCharacters = ({ storyId }: { storyId: string }) =>
  ApiInstance.Tavio.get<{ characters?: Character[] }>(apiPath`/stories/${storyId}/associated-characters`);

export const getAssociatedStories = (characterId: string) =>
  ApiInstance.Tavio.get<{ stories?: Story[] }>(apiPath`/characters/${characterId}/associated-stories`);

/** The server sends list URLs with a page's sections. Only paths are allowed. */
function getByResourceUrl<Page>({ resourceUrl, ...params }: { resourceUrl: string } & object) {
  if (!/^\/(?![/\\])/.test(resourceUrl)) throw new Error("resourceUrl must be a path");
  // Only the remaining fields become query params; resourceUrl itself was taken out above.
  return ApiInstance.Tavio.get<Page>(resourceUrl, { params });
}

export const getCharacter = (characterId: string) =>
  ApiInstance.Tavio.get<Character>(apiPath`/characters/${characterId}`);

/**
 * Needs the character's id as well, because a comment is addressed below the character it belongs
 * to.
 */
export const getCharacterComment = ({ characterId, commentId }: { characterId: string; commentId: string }) =>
  ApiInstance.Tavio.get<CommentDTO>(apiPath`/characters/${characterId}/comments/${commentId}`);

type CharacterCommentsParams = CursorParams & {
  characterId: string;
  /** For example "createdAt.desc". */
  sort: string;
  /** Loads the replies of this comment. */
  parentId?: string;
};

/**
 * characterId goes into the path and is left out of the query; cursor, sort and parentId are sent
 * as params.
 */
export const getCharacterComments = ({ characterId, ...params }: CharacterCommentsParams) =>
  ApiInstance.Tavio.get<CommentListPage>(apiPath`/characters/${characterId}/comments`, { params });

export const getCharacterShareUrl = (characterId: string) =>
  ApiInstance.Tavio.get<{ shareUrl: string }>(apiPath`/characters/${characterId}/share-url`);

/**
 * Fixes the page type for a list of characters; the check of the path happens in getByResourceUrl.
 */
export const getCharactersByResourceUrl = (params: Partial<CursorParams> & { resourceUrl: string }) =>
  getByResourceUrl<CharacterPage>(params);

export const getCommentBlock = (profileId: string) =>
  ApiInstance.Tavio.get<CommentBlock>(apiPath`/profiles/${profileId}/comment-block`);

/**
 * Neither query nor tag is required by the type, so a search can be made by words, by tag or by
 * both.
 */
type ContentSearchResultsParams = CursorParams & {
  query?: string;
  tag?: string;
  sort?: string;
  type: ContentCategory;
};

export const getContentSearchResults = (params: ContentSearchResultsParams) =>
  ApiInstance.Tavio.get<ContentSearchPage>("/content/search", { params });

/** Large amounts are sent as strings. */
export const getCreatorCash = () => ApiInstance.Tavio.get<{ balance: number | string }>("/creators/cash");

/**
 * Numbered pages, unlike the cursor that the liked lists take.
 */
export const getFollowingCreatorCharacters = (params: { limit: number; page: number }) =>
  ApiInstance.Tavio.get<CharacterPage>("/characters/me/following", { params });

export const getFollowingCreatorStories = (params: SafetyFilter & { limit: number; page: number }) =>
  ApiInstance.Tavio.get<StoryPage>("/stories/me/following", { params });

/**
 * Shared by the genre navigations and, for the values of home, by getHomePage, so both accept the
 * same two homes.
 */
export type HomeQuery = {
  home: "story" | "character";
  /** Only sent for guests. */
  target?: string;
};

/**
 * The query string is built into the URL here instead of being passed as params. bffVersion is
 * fixed, so callers cannot choose the shape of the answer.
 */
export const getGenreNavigations = ({ home, target }: HomeQuery) =>
  ApiInstance.TavioPage.get<{ genreNavigations: GenreNavigation[] }>(
    stringifyQueryParams("/genre-navigations/app", { home, bffVersion: "v2", target }),
  );

/**
 * Without a home the request is not narrowed to one of them.
 */
export const getGenres = (home?: string) =>
  ApiInstance.Tavio.get<{ genres?: Genre[] }>("/genres", { params: { home } });

export const getHasNewAnnouncement = () => ApiInstance.Tavio.get<boolean>("/announcements/noti");

export const getHasOnboarding = () =>
  ApiInstance.Tavio.get<{ hasOnboarding: boolean }>("/profiles/onboarding/check");

/** The user's genre pages in their chosen order. */
export const getHomeGenres = () =>
  ApiInstance.Tavio.get<{ pages: { _id: string; name: string }[] }>("/pages/me");

/**
 * Sends the same three query values as getGenreNavigations; only the path differs, as it holds the
 * page's id.
 */
export const getHomePage = (pageId: string, home: HomeQuery["home"], target?: string) =>
  ApiInstance.TavioPage.get<{ sections: AnyHomeSection[] }>(
    stringifyQueryParams(apiPath`/pages/${pageId}/app`, { home, bffVersion: "v2", target }),
  );

/**
 * The cursor is added to the page type here and may be missing as well as null, so test for both.
 */
export const getLikedCharacters = (params: CursorParams) =>
  ApiInstance.Tavio.get<CharacterPage & { nextCursor?: string | null }>("/characters/me/liked", { params });

export const getLikedStories = (params: CursorParams & SafetyFilter) =>
  ApiInstance.Tavio.get<StoryPage>("/stories/me/liked", { params });

export const getModals = () => ApiInstance.Tavio.get<HomeEventModal[]>("/modals");

export const getOriginalFilter = () =>
  ApiInstance.Tavio.get<{ filters: OriginalSortFilter[] }>("/stories/original/filter");

/** Null if no comment is pinned or the request fails. */
export const getPinnedCharacterComment = (characterId: string) =>
  ApiInstance.Tavio.get<CommentDTO | null>(apiPath`/characters/${characterId}/comments/pinned`).catch(
    () => null,
  );

/** Null if no comment is pinned or the request fails. */
export const getPinnedStoryComments = (storyId: string) =>
  ApiInstance.Tavio.get<CommentDTO | null>(apiPath`/stories/${storyId}/comments/pinned`).catch(() => null);

export const getPopularSearchKeywords = (target?: string) =>
  ApiInstance.Tavio.get<PopularKeywords>(stringifyQueryParams("/keyword/ranking", { target }));

export const getProfileSearchResults = (params: CursorParams & { query: string; sort?: string }) =>
  ApiInstance.Tavio.get<ProfileSearchPage>("/profiles/search", { params });

/**
 * The type admits only "character", so no other kind of chat can be asked for through this
 * function.
 */
export const getRecentChatList = (params: { limit: number; type: "character" }) =>
  ApiInstance.TavioGen.get<EpisodeChatRoomListPage>("/v3/chats", { params });

export const getRecentSearchKeywords = () => ApiInstance.Tavio.get<{ keywords: string[] }>("/keyword/recent");

export const getSearchResultsPreview = (params: { keyword: string }) =>
  ApiInstance.TavioPage.get<SearchResultsPreview>("/search", { params });

/**
 * The path prefix differs from that of the similar stories, so the two cannot be swapped by
 * changing one word.
 */
export const getSimilarCharacterRecommendations = (params: { characterId: string; limit: number }) =>
  ApiInstance.Tavio.get<{ characters?: Character[] }>("/character-recommends/similar", { params });

export const getSimilarStoryRecommendations = (params: { storyId: string; limit: number; target?: string }) =>
  ApiInstance.Tavio.get<{ stories?: Story[] }>("/story-recommendations/similar", { params });

/**
 * Both flags are typed as true alone: a filter is either set or left out, never sent as false.
 */
type StoriesParams = CursorParams & {
  isPartyChatUsed?: true;
  isOriginal?: true;
  /** For example "likeCount.desc". */
  sort?: string;
  /** Only sent for guests. */
  target?: string;
};

/**
 * Both the list and the cursor can be absent, so neither may be read without a fallback.
 */
export const getStories = (params: StoriesParams) =>
  ApiInstance.Tavio.get<{ stories?: Story[]; nextCursor?: string | null }>("/stories", { params });

export const getStoriesByResourceUrl = (params: Partial<CursorParams> & { resourceUrl: string }) =>
  getByResourceUrl<StoryPage>(params);

export const getStory = (storyId: string) => ApiInstance.Tavio.get<Story>(apiPath`/stories/${storyId}`);

export const getStoryComment = ({ storyId, commentId }: { storyId: string; commentId: string }) =>
  ApiInstance.Tavio.get<CommentDTO>(apiPath`/stories/${storyId}/comments/${commentId}`);

type StoryCommentsParams = CursorParams & {
  storyId: string;
  /** For example "createdAt.desc". */
  sort: string;
  /** Loads the replies of this comment. */
  parentId?: string;
};

/**
 * storyId goes into the path and the rest into the query; with parentId set, the same endpoint
 * lists replies instead.
 */
export const getStoryComments = ({ storyId, ...params }: StoryCommentsParams) =>
  ApiInstance.Tavio.get<CommentListPage>(apiPath`/stories/${storyId}/comments`, { params });

export const getStoryShareLink = (storyId: string) =>
  ApiInstance.Tavio.get<{ shareUrl: string }>(apiPath`/stories/${storyId}/share-url`);

export const getTagSearchResults = (params: CursorParams & { query: string }) =>
  ApiInstance.Tavio.get<TagSearchPage>("/content/search/tag", { params });

/**
 * One type for both trending requests, which keeps the parameters of characters and stories in
 * step.
 */
export type TrendingParams = { target?: string; type: string };

/**
 * Here the list is typed as present, unlike in the requests for similar characters and stories.
 */
export const getTrendingCharacterRecommendations = (params: TrendingParams) =>
  ApiInstance.Tavio.get<{ characters: Character[] }>("/character-recommendations/newbie", { params });

/**
 * Takes the safety filter on top of the shared parameters, which the request for characters does
 * not.
 */
export const getTrendingStoryRecommendations = (params: TrendingParams & SafetyFilter) =>
  ApiInstance.Tavio.get<{ stories: Story[] }>("/story-recommendations/newbie", { params });

export const getUserBasedStoryRecommendations = (params: CursorParams & SafetyFilter) =>
  ApiInstance.Tavio.get<StoryPage>("/story-recommendations/user-based", { params });

/** Loads an icon as SVG text that follows its container's size and colour. */
export async function getWebSVG(url: string): Promise<string> {
  // The address is resolved first, and nothing is requested when that yields no result.
  const address = resolveImageUrl(url);
  if (!address) throw new Error("Failed to fetch SVG: not a picture's address");
  const response = await fetch(address);
  // fetch does not reject on an HTTP error such as 404, so without this check an error page would
  // be returned as an icon.
  if (!response.ok) throw new Error(`Failed to fetch SVG: ${response.status}`);
  // Colours other than "none" become currentColor, so unfilled shapes stay unfilled. Sizes must be
  // removed before the new ones are added, or the 100% values would be stripped again. The space
  // demanded before width spares stroke-width. For example, <svg width="24" height="24"
  // fill="#111"> ends as <svg width="100%" height="100%" fill="currentColor">.
  return (await response.text())
    .replace(/(fill|stroke)="(?!none")[^"]*"/g, '$1="currentColor"')
    .replace(/\s+(?:width|height)="[^"]*"/g, "")
    .replace("<svg", '<svg width="100%" height="100%"');
}

export const getWelcomeMissionStatus = () => ApiInstance.Tavio.get<WelcomeMissionStatus>("/tutorials/status");

/**
 * Every field but storyId is optional, and two of them take their types from Story, so they follow
 * changes made there.
 */
type PatchStoryParams = { storyId: string; fanfic?: object } & Partial<
  Pick<Story, "isCommentBlocked" | "visibility">
>;

/**
 * storyId is taken out for the path; the body holds just the fields that the caller passed.
 */
export const patchStory = ({ storyId, ...body }: PatchStoryParams) =>
  ApiInstance.Tavio.patch<void>(apiPath`/stories/${storyId}/v2`, body);

/** Saves the order of the home's genre pages. */
export const putHomeGenres = (body: { pageIds: string[] }) => ApiInstance.Tavio.put<void>("/pages", body);
