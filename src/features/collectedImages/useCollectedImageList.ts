/*
 * Runs a collected-image query as a paged list, telling `usePagedList` where a page keeps its
 * images and what identifies one. The exported type follows the hook's return value.
 */
import type { InfiniteData, QueryKey, UseInfiniteQueryOptions } from "@tanstack/react-query";
import { usePagedList } from "@/services/query/usePagedList";
import type { CollectedImagesPage } from "./records";

export type CollectedImageList = ReturnType<typeof useCollectedImageList>;

export const useCollectedImageList = <Key extends QueryKey, PageParam>(
  query: UseInfiniteQueryOptions<
    CollectedImagesPage,
    Error,
    InfiniteData<CollectedImagesPage, PageParam>,
    Key,
    PageParam
  >,
) =>
  usePagedList(
    query,
    ({ images }) => images,
    ({ id }) => id,
  );
