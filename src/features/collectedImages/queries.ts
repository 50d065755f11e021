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

const PAGE = Device.select({ mobile: 10, tablet: 20 });

const collectedImageInfiniteQueries = {
  getCharacterCollectedGeneratedImages: createCursorPaginationQuery(
    getCharacterCollectedGeneratedImages,
    PAGE,
    "getCharacterCollectedGeneratedImages",
  ),
  getCharacterCollectedImagesWithStartingSet: createCursorPaginationQuery(
    getCharacterCollectedImagesWithStartingSet,
    PAGE,
    "getCharacterCollectedImagesWithStartingSet",
  ),
  getStoryCollectedGeneratedImages: createCursorPaginationQuery(
    getStoryCollectedGeneratedImages,
    PAGE,
    "getStoryCollectedGeneratedImages",
  ),
  getStoryCollectedImagesWithStartingSet: createCursorPaginationQuery(
    getStoryCollectedImagesWithStartingSet,
    PAGE,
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

type InvalidateCharacterCollectedGeneratedImagesOptions = { queryClient: QueryClient; characterId: string };

export const invalidateCharacterCollectedGeneratedImages = ({
  queryClient,
  characterId,
}: InvalidateCharacterCollectedGeneratedImagesOptions) =>
  queryClient.invalidateQueries({
    queryKey: collectedImageInfiniteQueries.getCharacterCollectedGeneratedImages({ characterId }).queryKey,
  });

export const invalidateCharacterCollectedImagesNewStatus = (queryClient: QueryClient, characterId: string) =>
  queryClient.invalidateQueries({
    queryKey: collectedImageQueryKeys.getCharacterCollectedImagesNewStatus(characterId).queryKey,
  });

type InvalidateCharacterSnapshotCollectedImagesInfoOptions = { queryClient: QueryClient; snapshotId: string };

export const invalidateCharacterSnapshotCollectedImagesInfo = ({
  queryClient,
  snapshotId,
}: InvalidateCharacterSnapshotCollectedImagesInfoOptions) =>
  queryClient.invalidateQueries({
    queryKey: collectedImageQueryKeys.getCharacterSnapshotCollectedImagesInfo(snapshotId).queryKey,
  });

type InvalidateStoryCollectedGeneratedImagesOptions = { queryClient: QueryClient; storyId: string };

export const invalidateStoryCollectedGeneratedImages = ({
  queryClient,
  storyId,
}: InvalidateStoryCollectedGeneratedImagesOptions) =>
  queryClient.invalidateQueries({
    queryKey: collectedImageInfiniteQueries.getStoryCollectedGeneratedImages({ storyId }).queryKey,
  });

export const invalidateStoryCollectedImagesNewStatus = (queryClient: QueryClient, storyId: string) =>
  queryClient.invalidateQueries({
    queryKey: collectedImageQueryKeys.getStoryCollectedImagesNewStatus(storyId).queryKey,
  });

type InvalidateStorySnapshotCollectedImagesInfoOptions = { queryClient: QueryClient; snapshotId: string };

export const invalidateStorySnapshotCollectedImagesInfo = ({
  queryClient,
  snapshotId,
}: InvalidateStorySnapshotCollectedImagesInfoOptions) =>
  queryClient.invalidateQueries({
    queryKey: collectedImageQueryKeys.getStorySnapshotCollectedImagesInfo(snapshotId).queryKey,
  });

export type CollectedImageList = ReturnType<typeof useCollectedImageList>;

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

type Query<Key extends QueryKey> = UseQueryOptions<CollectedImagesInfo, Error, CollectedImagesInfo, Key>;

/** What there is to collect, and how much of it the reader has. */
function useCollectedImagesInfo<Key extends QueryKey>(query: Query<Key>) {
  const { data: collectedImagesInfo, errorUpdateCount, isFetching, refetch } = useQuery(query);
  /** Nothing is known yet, also while it is asked for again. */
  const hasFailed = errorUpdateCount > 0 && !collectedImagesInfo;
  return { collectedImagesInfo, hasFailed, isFetching, refetch };
}

type GetCharacterCollectedGeneratedImagesOptions = { characterId: string; enabled?: boolean };

export const useGetCharacterCollectedGeneratedImages = ({
  characterId,
  enabled = true,
}: GetCharacterCollectedGeneratedImagesOptions) =>
  useCollectedImageList({
    ...collectedImageInfiniteQueries.getCharacterCollectedGeneratedImages({ characterId }),
    enabled,
  });

/** Whether the character has collected images that the reader hasn't looked at yet. */
export const useGetCharacterCollectedImagesNewStatus = ({
  characterId,
  enabled = true,
}: {
  characterId: string;
  enabled?: boolean;
}): boolean =>
  useQuery({ ...collectedImageQueryKeys.getCharacterCollectedImagesNewStatus(characterId), enabled }).data ??
  false;

type GetCharacterCollectedImagesWithStartingSetOptions = { startingSetId: string; enabled?: boolean };

export const useGetCharacterCollectedImagesWithStartingSet = ({
  startingSetId,
  enabled = true,
}: GetCharacterCollectedImagesWithStartingSetOptions) =>
  useCollectedImageList({
    ...collectedImageInfiniteQueries.getCharacterCollectedImagesWithStartingSet({ startingSetId }),
    enabled,
  });

type GetCharacterSnapshotCollectedImagesInfoOptions = { snapshotId?: string; enabled?: boolean };

export const useGetCharacterSnapshotCollectedImagesInfo = ({
  snapshotId = "",
  enabled = true,
}: GetCharacterSnapshotCollectedImagesInfoOptions) =>
  useCollectedImagesInfo({
    ...collectedImageQueryKeys.getCharacterSnapshotCollectedImagesInfo(snapshotId),
    enabled: enabled && snapshotId !== "",
  });

type GetStoryCollectedGeneratedImagesOptions = { storyId: string; enabled?: boolean };

export const useGetStoryCollectedGeneratedImages = ({
  storyId,
  enabled = true,
}: GetStoryCollectedGeneratedImagesOptions) =>
  useCollectedImageList({
    ...collectedImageInfiniteQueries.getStoryCollectedGeneratedImages({ storyId }),
    enabled,
  });

/** Whether the story has collected images that the reader hasn't looked at yet. */
export const useGetStoryCollectedImagesNewStatus = ({
  storyId,
  enabled = true,
}: {
  storyId: string;
  enabled?: boolean;
}): boolean =>
  useQuery({ ...collectedImageQueryKeys.getStoryCollectedImagesNewStatus(storyId), enabled }).data ?? false;

type GetStoryCollectedImagesWithStartingSetOptions = { startingSetId: string; enabled?: boolean };

export const useGetStoryCollectedImagesWithStartingSet = ({
  startingSetId,
  enabled = true,
}: GetStoryCollectedImagesWithStartingSetOptions) =>
  useCollectedImageList({
    ...collectedImageInfiniteQueries.getStoryCollectedImagesWithStartingSet({ startingSetId }),
    enabled,
  });

type GetStorySnapshotCollectedImagesInfoOptions = { snapshotId?: string; enabled?: boolean };

export const useGetStorySnapshotCollectedImagesInfo = ({
  snapshotId = "",
  enabled = true,
}: GetStorySnapshotCollectedImagesInfoOptions) =>
  useCollectedImagesInfo({
    ...collectedImageQueryKeys.getStorySnapshotCollectedImagesInfo(snapshotId),
    enabled: enabled && snapshotId !== "",
  });
