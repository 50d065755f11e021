import { type QueryKey, type UseQueryOptions, useQuery } from "@tanstack/react-query";
import type { CollectedImagesInfo } from "./records";

type Query<Key extends QueryKey> = UseQueryOptions<CollectedImagesInfo, Error, CollectedImagesInfo, Key>;

/** What there is to collect, and how much of it the reader has. */
export function useCollectedImagesInfo<Key extends QueryKey>(query: Query<Key>) {
  const { data: collectedImagesInfo, errorUpdateCount, isFetching, refetch } = useQuery(query);
  /** Nothing is known yet, also while it is asked for again. */
  const hasFailed = errorUpdateCount > 0 && !collectedImagesInfo;
  return { collectedImagesInfo, hasFailed, isFetching, refetch };
}
