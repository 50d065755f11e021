/*
 * Wraps the story series endpoints, one function per request. Ids such as `seriesId` go into the
 * path through the `apiPath` template; the remaining fields become query parameters for reads and
 * the body for writes. Nothing is cached or caught here: callers get the promise and deal with
 * failures. The type arguments describe the expected response and check nothing at runtime.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { CursorParams } from "@/services/query/pagedQueries";
import type {
  ContentSortKey,
  SelectableStoryPage,
  SeriesStoryPage,
  StoryAddonPage,
  StorySeries,
  StorySeriesAddonCategory,
  StorySeriesAddonGroupPage,
  StorySeriesInput,
  StorySeriesPage,
  StorySeriesPatch,
  StorySeriesReport,
  StorySeriesSearchPage,
  StorySeriesSubscription,
} from "./records";

export const deleteStorySeries = ({ seriesId }: { seriesId: string }) =>
  ApiInstance.Tavio.delete(apiPath`/story-series/${seriesId}`);

/**
 * Shares its path with `postStorySeriesSubscription`; the HTTP method alone decides between ending
 * and starting a subscription. Both are typed to return the subscription.
 */
export const deleteStorySeriesSubscription = ({ seriesId }: { seriesId: string }) =>
  ApiInstance.Tavio.delete<StorySeriesSubscription>(apiPath`/story-series/${seriesId}/subscription`);

/**
 * Takes no user id, since the path says "me".
 */
export const getMySubscribedStorySeries = (params: CursorParams) =>
  ApiInstance.Tavio.get<StorySeriesPage>("/story-series/me/subscribed", { params });

export const getStorySeries = ({ seriesId }: { seriesId: string }) =>
  ApiInstance.Tavio.get<StorySeries>(apiPath`/story-series/${seriesId}`);

/**
 * Top of three levels: groups are requested with a `categoryName`, and items with a `categoryName`
 * plus a `groupKey`. This level isn't paged.
 */
export const getStorySeriesAddonCategories = ({ seriesId }: { seriesId: string }) =>
  ApiInstance.Tavio.get<{ categories: StorySeriesAddonCategory[] }>(
    apiPath`/story-series/${seriesId}/addons/categories`,
  );

/**
 * Destructuring takes `seriesId` out of `params`, so it appears in the path and is not repeated in
 * the query.
 */
export const getStorySeriesAddonCategoryGroups = ({
  seriesId,
  ...params
}: CursorParams & { seriesId: string; categoryName: string }) =>
  ApiInstance.Tavio.get<StorySeriesAddonGroupPage>(apiPath`/story-series/${seriesId}/addons/groups`, {
    params,
  });

/**
 * Needs both names from the levels above, and unlike the group list it also requires a sort.
 */
export const getStorySeriesAddonGroupItems = ({
  seriesId,
  ...params
}: CursorParams & { seriesId: string; categoryName: string; groupKey: string; sort: ContentSortKey }) =>
  ApiInstance.Tavio.get<StoryAddonPage>(apiPath`/story-series/${seriesId}/addons/items`, { params });

/**
 * The search preview calls this with a limit of 8 and no cursor, which gives it just the first
 * results.
 */
export const getStorySeriesSearch = (params: CursorParams & { keyword: string; sort: ContentSortKey }) =>
  ApiInstance.Tavio.get<StorySeriesSearchPage>("/story-series/search", { params });

export const getStorySeriesShareUrl = ({ seriesId }: { seriesId: string }) =>
  ApiInstance.Tavio.get<{ shareUrl: string }>(apiPath`/story-series/${seriesId}/share-url`);

/**
 * `Partial` lets callers leave out the paging fields. Without `type` the request names neither
 * originals nor fanfics.
 */
export const getStorySeriesStories = ({
  seriesId,
  ...params
}: Partial<CursorParams> & { seriesId: string; sort: ContentSortKey; type?: "original" | "fanfic" }) =>
  ApiInstance.Tavio.get<SeriesStoryPage>(apiPath`/story-series/${seriesId}/stories`, { params });

/**
 * `sort` is optional here; without it the request asks for no particular order.
 */
export const getUserStorySeries = ({
  userId,
  ...params
}: CursorParams & { userId: string; sort?: ContentSortKey }) =>
  ApiInstance.Tavio.get<StorySeriesPage>(apiPath`/story-series/user/${userId}`, { params });

/**
 * For `seriesId` "a1" the path is /story-series/a1, and the body holds the other fields without
 * the id.
 */
export const patchStorySeries = ({ seriesId, ...body }: StorySeriesPatch) =>
  ApiInstance.Tavio.patch<StorySeries>(apiPath`/story-series/${seriesId}`, body);

export const postStorySeries = (body: StorySeriesInput) =>
  ApiInstance.Tavio.post<StorySeries>("/story-series", body);

/**
 * Sends no body: the path carries the whole change, and `postStorySeriesUnpublish` is its
 * counterpart.
 */
export const postStorySeriesPublish = ({ seriesId }: { seriesId: string }) =>
  ApiInstance.Tavio.post(apiPath`/story-series/${seriesId}/publish`);

/**
 * The id goes into the path; the rest of the report is the body.
 */
export const postStorySeriesReport = ({ seriesId, ...body }: StorySeriesReport) =>
  ApiInstance.Tavio.post(apiPath`/story-series/${seriesId}/report`, body);

/**
 * A read sent as POST, so cursor and story ids travel in the body. `seriesId` is optional, which
 * lets the list be requested without a series.
 */
type PostStorySeriesSelectableStoriesBody = CursorParams & { seriesId?: string; storyIds?: string[] };

/** The user's own stories, with their relation to the series. */
export const postStorySeriesSelectableStories = (body: PostStorySeriesSelectableStoriesBody) =>
  ApiInstance.Tavio.post<SelectableStoryPage>("/story-series/me/selectable-stories", body);

/**
 * The answer is typed with ids only and `stories` may be missing, so callers have to match the ids
 * to stories they already hold and cope with undefined.
 */
type PostStorySeriesStoriesSortBody = { sort: ContentSortKey; storyIds: string[] };

/** Sorts stories on the server. */
export const postStorySeriesStoriesSort = (body: PostStorySeriesStoriesSortBody) =>
  ApiInstance.Tavio.post<{ stories?: { _id: string }[] }>("/story-series/stories/sort", body);

/**
 * The counterpart of `deleteStorySeriesSubscription`, on the same path and without a body.
 */
export const postStorySeriesSubscription = ({ seriesId }: { seriesId: string }) =>
  ApiInstance.Tavio.post<StorySeriesSubscription>(apiPath`/story-series/${seriesId}/subscription`);

export const postStorySeriesUnpublish = ({ seriesId }: { seriesId: string }) =>
  ApiInstance.Tavio.post(apiPath`/story-series/${seriesId}/unpublish`);

/** Creates a draft and returns its id. */
export const postTempStory = () => ApiInstance.Tavio.post<string>("/temp-stories");
