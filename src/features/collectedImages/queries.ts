/*
 * Reads and invalidates collected images through React Query. Two private objects define every key
 * here, and both the hooks and the invalidators take their keys from them, so the two can't drift
 * apart. Paged lists run through `useCollectedImageList`, snapshot info through
 * `useCollectedImagesInfo`, and the new-image flags straight through `useQuery`.
 */
import { createQueryKeys } from "@lukemorales/query-key-factory";
import {
  type InfiniteData,
  type QueryClient,
  type QueryKey,
  type UseInfiniteQueryOptions,
  type UseQueryOptions,
  useQuery,
} from "@tanstack/react-query";
import { Device } from "@/platform/Device";
import { createCursorPaginationQuery } from "@/services/query/pagedQueries";
import { usePagedList } from "@/services/query/usePagedList";
import {
  getCharacterCollectedGeneratedImages,
  getCharacterCollectedImagesNewStatus,
  getCharacterCollectedImagesWithStartingSet,
  getCharacterSnapshotCollectedImagesInfo,
  getStoryCollectedGeneratedImages,
  getStoryCollectedImagesNewStatus,
  getStoryCollectedImagesWithStartingSet,
  getStorySnapshotCollectedImagesInfo,
} from "./api";
import type { CollectedImagesInfo, CollectedImagesPage } from "./records";

/**
 * Chosen once at load: 10 images a page on mobile and 20 on tablet.
 */
const PAGE_SIZE = Device.select({ mobile: 10, tablet: 20 });

/**
 * Calling an entry with its parameters gives complete infinite-query options, from which an
 * invalidator needs just the key.
 */
const collectedImageInfiniteQueries = {
  getCharacterCollectedGeneratedImages: createCursorPaginationQuery(
    getCharacterCollectedGeneratedImages,
    PAGE_SIZE,
    "getCharacterCollectedGeneratedImages",
  ),
  getCharacterCollectedImagesWithStartingSet: createCursorPaginationQuery(
    getCharacterCollectedImagesWithStartingSet,
    PAGE_SIZE,
    "getCharacterCollectedImagesWithStartingSet",
  ),
  getStoryCollectedGeneratedImages: createCursorPaginationQuery(
    getStoryCollectedGeneratedImages,
    PAGE_SIZE,
    "getStoryCollectedGeneratedImages",
  ),
  getStoryCollectedImagesWithStartingSet: createCursorPaginationQuery(
    getStoryCollectedImagesWithStartingSet,
    PAGE_SIZE,
    "getStoryCollectedImagesWithStartingSet",
  ),
};

const collectedImageQueryKeys = createQueryKeys("@collectedImage", {
  getCharacterCollectedImagesNewStatus: (characterId: string) => ({
    queryKey: [characterId],
    queryFn: () => getCharacterCollectedImagesNewStatus(characterId),
  }),
  getCharacterSnapshotCollectedImagesInfo: (snapshotId: string) => ({
    queryKey: [snapshotId],
    queryFn: () => getCharacterSnapshotCollectedImagesInfo(snapshotId),
  }),
  getStoryCollectedImagesNewStatus: (storyId: string) => ({
    queryKey: [storyId],
    queryFn: () => getStoryCollectedImagesNewStatus(storyId),
  }),
  getStorySnapshotCollectedImagesInfo: (snapshotId: string) => ({
    queryKey: [snapshotId],
    queryFn: () => getStorySnapshotCollectedImagesInfo(snapshotId),
  }),
});

type CharacterId = { characterId: string };
type StoryId = { storyId: string };
type StartingSetId = { startingSetId: string };
/** Without an id the query waits. */
type SnapshotId = { snapshotId?: string };
/**
 * Hooks treat a missing value as true, so a caller passes it just to hold a query back.
 */
type Enabled = { enabled?: boolean };

/**
 * An infinite query refetches page by page from the first. With three pages loaded, a mounted list
 * sends three requests after this call.
 */
export const invalidateCharacterCollectedGeneratedImages = ({
  queryClient,
  characterId,
}: CharacterId & { queryClient: QueryClient }) =>
  queryClient.invalidateQueries({
    queryKey: collectedImageInfiniteQueries.getCharacterCollectedGeneratedImages({ characterId }).queryKey,
  });

export const invalidateStoryCollectedGeneratedImages = ({
  queryClient,
  storyId,
}: StoryId & { queryClient: QueryClient }) =>
  queryClient.invalidateQueries({
    queryKey: collectedImageInfiniteQueries.getStoryCollectedGeneratedImages({ storyId }).queryKey,
  });

/**
 * Resolves once the refetch of mounted queries has settled, so a caller can return the promise to
 * wait for the fresh status.
 */
export const invalidateCharacterCollectedImagesNewStatus = (queryClient: QueryClient, characterId: string) =>
  queryClient.invalidateQueries({
    queryKey: collectedImageQueryKeys.getCharacterCollectedImagesNewStatus(characterId).queryKey,
  });

export const invalidateStoryCollectedImagesNewStatus = (queryClient: QueryClient, storyId: string) =>
  queryClient.invalidateQueries({
    queryKey: collectedImageQueryKeys.getStoryCollectedImagesNewStatus(storyId).queryKey,
  });

/**
 * The id is required here, unlike in the hooks, because invalidation needs the key of one definite
 * snapshot.
 */
type Snapshot = { queryClient: QueryClient; snapshotId: string };

export const invalidateCharacterSnapshotCollectedImagesInfo = ({ queryClient, snapshotId }: Snapshot) =>
  queryClient.invalidateQueries({
    queryKey: collectedImageQueryKeys.getCharacterSnapshotCollectedImagesInfo(snapshotId).queryKey,
  });

export const invalidateStorySnapshotCollectedImagesInfo = ({ queryClient, snapshotId }: Snapshot) =>
  queryClient.invalidateQueries({
    queryKey: collectedImageQueryKeys.getStorySnapshotCollectedImagesInfo(snapshotId).queryKey,
  });

/**
 * Derived from the hook, so the type follows whatever `usePagedList` returns.
 */
export type CollectedImageList = ReturnType<typeof useCollectedImageList>;

/**
 * Fixes the page type for the four list hooks. The two selectors tell `usePagedList` where a page
 * keeps its items and which field identifies an image.
 */
const useCollectedImageList = <Key extends QueryKey, PageParam>(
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

/**
 * `enabled` comes after the spread, so the caller's choice wins over a value of the same name in
 * the query options.
 */
export const useGetCharacterCollectedGeneratedImages = ({
  characterId,
  enabled = true,
}: CharacterId & Enabled) =>
  useCollectedImageList({
    ...collectedImageInfiniteQueries.getCharacterCollectedGeneratedImages({ characterId }),
    enabled,
  });

export const useGetStoryCollectedGeneratedImages = ({ storyId, enabled = true }: StoryId & Enabled) =>
  useCollectedImageList({
    ...collectedImageInfiniteQueries.getStoryCollectedGeneratedImages({ storyId }),
    enabled,
  });

/**
 * Keyed by the starting set alone; no character id is sent along.
 */
export const useGetCharacterCollectedImagesWithStartingSet = ({
  startingSetId,
  enabled = true,
}: StartingSetId & Enabled) =>
  useCollectedImageList({
    ...collectedImageInfiniteQueries.getCharacterCollectedImagesWithStartingSet({ startingSetId }),
    enabled,
  });

export const useGetStoryCollectedImagesWithStartingSet = ({
  startingSetId,
  enabled = true,
}: StartingSetId & Enabled) =>
  useCollectedImageList({
    ...collectedImageInfiniteQueries.getStoryCollectedImagesWithStartingSet({ startingSetId }),
    enabled,
  });

/** Whether the character has collected images that the user hasn't seen. */
export const useGetCharacterCollectedImagesNewStatus = ({
  characterId,
  enabled = true,
}: CharacterId & Enabled): boolean =>
  useQuery({ ...collectedImageQueryKeys.getCharacterCollectedImagesNewStatus(characterId), enabled }).data ??
  false;

/** Whether the story has collected images that the user hasn't seen. */
export const useGetStoryCollectedImagesNewStatus = ({
  storyId,
  enabled = true,
}: StoryId & Enabled): boolean =>
  useQuery({ ...collectedImageQueryKeys.getStoryCollectedImagesNewStatus(storyId), enabled }).data ?? false;

/**
 * Shared by the story and character hooks below, which differ just in the query they pass.
 */
function useCollectedImagesInfo<Key extends QueryKey>(
  query: UseQueryOptions<CollectedImagesInfo, Error, CollectedImagesInfo, Key>,
) {
  // `errorUpdateCount` isn't reset by a success, so the check for data is needed too. A failed
  // first load gives count 1 and no data: failed. After a good retry the count is still 1, but
  // there is data: not failed. A later background error raises it to 2 and the old data stays on
  // show.
  const { data: collectedImagesInfo, errorUpdateCount, isFetching, refetch } = useQuery(query);
  // Stays true during a retry, unlike `isError`.
  const hasFailed = errorUpdateCount > 0 && !collectedImagesInfo;
  // `refetch` runs even when the query is disabled, so call it only when there is a snapshot id.
  return { collectedImagesInfo, hasFailed, isFetching, refetch };
}

/**
 * The default for a missing id lets the key be built, and the same default then switches the query
 * off. A caller can therefore render before it knows the snapshot.
 */
export const useGetCharacterSnapshotCollectedImagesInfo = ({
  snapshotId = "",
  enabled = true,
}: SnapshotId & Enabled) =>
  useCollectedImagesInfo({
    ...collectedImageQueryKeys.getCharacterSnapshotCollectedImagesInfo(snapshotId),
    enabled: enabled && snapshotId !== "",
  });

/**
 * Both conditions must hold: the caller's `enabled` can hold back a query that has an id, but
 * can't start one without.
 */
export const useGetStorySnapshotCollectedImagesInfo = ({
  snapshotId = "",
  enabled = true,
}: SnapshotId & Enabled) =>
  useCollectedImagesInfo({
    ...collectedImageQueryKeys.getStorySnapshotCollectedImagesInfo(snapshotId),
    enabled: enabled && snapshotId !== "",
  });
