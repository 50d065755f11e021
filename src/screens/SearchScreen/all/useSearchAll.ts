/*
 * Collects what the overview shows from three queries: paged story and character searches, and one
 * preview that also carries series, profiles and tags. The sort choices in the search store feed
 * the two paged searches, while the preview takes just the keyword. The answers become per-section
 * state with its own retry, page-wide state, and one analytics call per result type, marked ready
 * once nothing is loading or fetching.
 */
import { useInfiniteQuery, useQuery } from "@tanstack/react-query";
import { homeQueryKeys } from "@/features/content/homeQueries";
import { getContentSearch } from "@/features/search/queries";
import type { ContentSearchPage, SearchEntryPoint } from "@/features/search/records";
import { useSearchDoneLogger } from "@/features/search/SearchScreenAnalytics";
import { useSearchStore } from "@/features/search/useSearchStore";

type Options = { query: string; isSearchingTag: boolean; entryPoint?: SearchEntryPoint; searchId?: string };

const MAX_WORKS = 8;

const getFirstWorks = (pages: ContentSearchPage[] = []) =>
  pages.flatMap(({ contents }) => contents.slice(0, MAX_WORKS));

/** First results of each type. Stories and characters share their queries with the result tabs. */
export function useSearchAll({ query, isSearchingTag, entryPoint, searchId }: Options) {
  const { currentStorySortFilter, currentCharacterSortFilter } = useSearchStore();
  const search = { query, isSearchingTag };
  const stories = useInfiniteQuery(
    getContentSearch({ ...search, type: "story", sort: currentStorySortFilter.value }),
  );
  const characters = useInfiniteQuery(
    getContentSearch({ ...search, type: "character", sort: currentCharacterSortFilter.value }),
  );
  const preview = useQuery(homeQueryKeys.getSearchResultsPreview({ keyword: query }));

  const queries = [stories, characters, preview];
  // Covers retries too, unlike isPageLoading below, and feeds the isReady flag of the logger. If
  // stories fails and is retried while the other queries are settled, this turns true and
  // isPageLoading stays false.
  const isLoading = queries.some((query) => query.isLoading);
  // A retry of one section keeps the results of the others.
  const isPageLoading =
    preview.isLoading || queries.some((query) => query.isLoading && !query.errorUpdateCount);
  const isFetching = queries.some((query) => query.isFetching);
  const { data, isError, error } = preview;
  const { storyResult, characterResult, seriesResult, profileResult, tagResult } = data ?? {};
  // The total is read from the first page; before any data arrives it is 0.
  const storyTotalCount = stories.data?.pages[0]?.totalCount ?? 0;
  const characterTotalCount = characters.data?.pages[0]?.totalCount ?? 0;

  const done = { tabName: "전체", query, isReady: !isLoading && !isFetching, isError, entryPoint, searchId };
  useSearchDoneLogger({ ...done, type: "story", totalCount: storyTotalCount });
  useSearchDoneLogger({ ...done, type: "character", totalCount: characterTotalCount });
  useSearchDoneLogger({ ...done, type: "profile", totalCount: profileResult?.totalCount ?? 0 });
  useSearchDoneLogger({ ...done, type: "series", totalCount: seriesResult?.totalCount ?? 0 });
  useSearchDoneLogger({ ...done, type: "tag", totalCount: tagResult?.totalCount ?? 0 });

  // A section's hasFailed looks at errorUpdateCount because a refetch without data clears isError
  // but keeps the count, so the failure notice stays in place while isRetrying is true. isEmpty
  // reads the preview alone and is also true before it has answered, so it has to be read together
  // with isLoading and hasFailed.
  return {
    stories: {
      contents: getFirstWorks(stories.data?.pages),
      totalCount: storyTotalCount,
      hasFailed: stories.errorUpdateCount > 0 && !stories.data,
      isRetrying: stories.isFetching,
      retry: () => void stories.refetch(),
    },
    characters: {
      contents: getFirstWorks(characters.data?.pages),
      totalCount: characterTotalCount,
      hasFailed: characters.errorUpdateCount > 0 && !characters.data,
      isRetrying: characters.isFetching,
      retry: () => void characters.refetch(),
    },
    storyResult,
    characterResult,
    seriesResult,
    profileResult,
    tagResult,
    isLoading: isPageLoading,
    isEmpty: [storyResult, characterResult, seriesResult, profileResult, tagResult].every(
      (result) => !result?.totalCount,
    ),
    error,
    hasFailed: isError && !data,
    retry: () => {
      // Refetches just the queries in error and leaves the others alone. Here query is a query
      // object that hides the search text of the same name.
      for (const query of queries) if (query.isError) void query.refetch();
    },
  };
}
