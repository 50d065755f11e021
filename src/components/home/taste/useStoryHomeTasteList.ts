import { useInfiniteQuery } from "@tanstack/react-query";
import { homeInfiniteQueries } from "@/features/content/homeInfiniteQueries";
import { joinStories } from "@/features/content/joinStories";
import type { HomeSection, HomeSectionResource } from "@/features/home/records";
import { stringifyQueryParams } from "@/services/http/stringifyQueryParams";

/** The list's address with the default option of each property; empty when there is no list. */
export function buildStoryHomeTasteResourceUrl(resource: HomeSectionResource | undefined): string {
  if (!resource?.resourcePath) return "";
  const chosen = Object.values(resource.property ?? {}).map(
    (options) => (options.find(({ isDefault }) => isDefault) ?? options[0])?.param,
  );
  const path = `/${resource.resourcePath.replace(/^\//, "")}`;
  return stringifyQueryParams(path, Object.assign({}, ...chosen));
}

/** The stories that match the reader's keywords. */
export function useStoryHomeTasteList({
  enabled = true,
  section,
}: {
  enabled?: boolean;
  section?: HomeSection;
}) {
  const resourceUrl = buildStoryHomeTasteResourceUrl(section?.resource);
  const { data, isLoading, isError, refetch, isFetching, isFetchingNextPage, hasNextPage, fetchNextPage } =
    useInfiniteQuery({
      ...homeInfiniteQueries.getStoryTasteStoriesByResourceUrl({ resourceUrl }),
      enabled: enabled && resourceUrl !== "",
    });
  return {
    stories: joinStories(data?.pages),
    isLoadingStories: isLoading,
    hasFailed: isError && !data,
    refetch,
    isFetching,
    isFetchingNextPage,
    hasNextPage,
    fetchNextPage,
  };
}
