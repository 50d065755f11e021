/*
 * Defines the query keys and paged queries for collected endings, and the hooks that read them.
 * Hooks take a key and its fetcher from the same factory entry, add an `enabled` condition where
 * ids may be missing, and replace absent data with empty defaults. Paged lists go through
 * `useEpilogueList`, which flattens their pages. Marking endings as seen is the one write here,
 * and it makes the new-endings flag stale when it succeeds.
 */
import { createQueryKeys } from "@lukemorales/query-key-factory";
import {
  type InfiniteData,
  type QueryClient,
  type QueryKey,
  type UseInfiniteQueryOptions,
  useMutation,
  useQuery,
  useQueryClient,
} from "@tanstack/react-query";
import { createCursorPaginationQuery } from "@/services/query/pagedQueries";
import { usePagedList } from "@/services/query/usePagedList";
import {
  type BaseSetEndings,
  type CollectedCustomEndingCards,
  type CollectedEpilogue,
  type CustomEndingCardRequest,
  getCollectedCustomEndingCards,
  getCollectedEndingsByBaseSet,
  getCollectedEndingsInfoBySnapshot,
  getCollectedEndingsNewStatus,
  getCollectedEpilogue,
  getCollectedEpilogues,
  getCustomEndingCardCostInfo,
  getCustomEndingCardStatus,
  getShareBaseInfo,
  getShareEpilogues,
  postCollectedEndingsCheck,
  type ShareEpilogues,
} from "./api";
import type { EpilogueOrder, EpiloguePage } from "./records";

const PAGE_SIZE = 20;
/**
 * Each paged query carries its own name, which keeps the three lists apart in the cache. Their
 * `_def` prefix serves to invalidate a list for all its params at once.
 */
export const collectedEndingsInfiniteQueries = {
  getCollectedEpilogues: createCursorPaginationQuery(
    getCollectedEpilogues,
    PAGE_SIZE,
    "getCollectedEpilogues",
  ),
  getCollectedCustomEndingCards: createCursorPaginationQuery(
    getCollectedCustomEndingCards,
    PAGE_SIZE,
    "getCollectedCustomEndingCards",
  ),
  getShareEpilogues: createCursorPaginationQuery(getShareEpilogues, PAGE_SIZE, "getShareEpilogues"),
};

export const collectedEndingsQueryKeys = createQueryKeys("@collectedEndings", {
  // The default is filled in before the key is built, so leaving out `orderBy` and passing
  // "newest" use the same entry.
  getCollectedEndingsByBaseSet: ({ snapshotId, baseSetId, orderBy = "newest" }: BaseSetEndings) => ({
    queryKey: [snapshotId, baseSetId, orderBy],
    queryFn: () => getCollectedEndingsByBaseSet({ snapshotId, baseSetId, orderBy }),
  }),
  getCollectedEndingsInfoBySnapshot: ({ snapshotId }: { snapshotId: string }) => ({
    queryKey: [snapshotId],
    queryFn: () => getCollectedEndingsInfoBySnapshot({ snapshotId }),
  }),
  getCollectedEndingsNewStatus: ({ storyId }: { storyId: string }) => ({
    queryKey: [storyId],
    queryFn: () => getCollectedEndingsNewStatus({ storyId }),
  }),
  getCollectedEpilogue: ({ snapshotId, epilogueId }: CollectedEpilogue) => ({
    queryKey: [snapshotId, epilogueId],
    queryFn: () => getCollectedEpilogue({ snapshotId, epilogueId }),
  }),
  // It takes no params, so all readers share one entry.
  getCustomEndingCardCostInfo: () => ({ queryKey: [""], queryFn: getCustomEndingCardCostInfo }),
  // With `requestId` in the key, a second order for the same epilogue doesn't start from the final
  // status of the first.
  getCustomEndingCardStatus: ({ epilogueId, requestId }: CustomEndingCardRequest) => ({
    queryKey: [epilogueId, requestId],
    queryFn: () => getCustomEndingCardStatus({ epilogueId, requestId }),
  }),
  getShareBaseInfo: ({ storyId }: { storyId: string }) => ({
    queryKey: [storyId],
    queryFn: () => getShareBaseInfo({ storyId }),
  }),
});

/**
 * Returns the promise of the refetch. Other stories keep their cached flag, as the key names just
 * this one.
 */
export const invalidateCollectedEndingsNewStatus = ({
  queryClient,
  storyId,
}: {
  queryClient: QueryClient;
  storyId: string;
}) =>
  queryClient.invalidateQueries({
    queryKey: collectedEndingsQueryKeys.getCollectedEndingsNewStatus({ storyId }).queryKey,
  });

/** Marks the story's new endings as seen. */
export function useCheckCollectedEndings({ storyId }: { storyId: string }) {
  const queryClient = useQueryClient();
  // Returning the invalidation from `onSuccess` keeps the mutation pending until the flag has been
  // refetched. On failure the flag stays as it was.
  const { mutate } = useMutation({
    mutationFn: () => postCollectedEndingsCheck({ storyId }),
    onSuccess: () => invalidateCollectedEndingsNewStatus({ queryClient, storyId }),
  });
  // The wrapper drops any arguments, so it can be passed directly as an event handler.
  return { viewNewCollectedEnding: () => mutate() };
}

/**
 * Lists the endings of one starting set. Nothing is requested until both ids are non-empty, and
 * `endings` is an empty array until data arrives.
 */
export function useGetCollectedEndingsByBaseSet(params: BaseSetEndings) {
  // `errorUpdateCount` isn't set back when a new fetch starts, whereas `isError` turns false then
  // if there is no data.
  const { data, isLoading, isFetching, errorUpdateCount, refetch } = useQuery({
    ...collectedEndingsQueryKeys.getCollectedEndingsByBaseSet(params),
    enabled: params.snapshotId !== "" && params.baseSetId !== "",
  });
  return {
    endings: data?.endings ?? [],
    isLoading,
    isFetching,
    /** Stays true during a retry, unlike `isError`. */
    hasFailed: errorUpdateCount > 0 && !data,
    refetch,
  };
}

/**
 * Reads a snapshot's starting sets and ending cards. There is no `enabled` condition, so a caller
 * should have a real `snapshotId` before it mounts this.
 */
export function useGetCollectedEndingsInfoBySnapshot({ snapshotId }: { snapshotId: string }) {
  const { data, isLoading, isError, refetch } = useQuery(
    collectedEndingsQueryKeys.getCollectedEndingsInfoBySnapshot({ snapshotId }),
  );
  // A failed refetch keeps the earlier data, so `hasFailed` is true just when there is nothing to
  // show. It turns false again while a retry runs.
  return {
    startingSets: data?.startingSets ?? [],
    endingCards: data?.endingCards ?? [],
    isLoading,
    hasFailed: isError && !data,
    refetch,
  };
}

/** Whether the story has collected endings that the user hasn't seen. */
export const useGetCollectedEndingsNewStatus = ({ storyId }: { storyId: string }) => ({
  hasNew: useQuery(collectedEndingsQueryKeys.getCollectedEndingsNewStatus({ storyId })).data ?? false,
});

/**
 * Tells whether a story's endings can be shared and from which starting sets. Until an answer is
 * there, the story counts as not shareable.
 */
export function useGetShareBaseInfo({ storyId }: { storyId: string }) {
  // With an empty `storyId` the query is idle, so `isLoading` is false although nothing has been
  // loaded.
  const { data, isLoading } = useQuery({
    ...collectedEndingsQueryKeys.getShareBaseInfo({ storyId }),
    enabled: storyId !== "",
  });
  return {
    isLoading,
    isShareable: data?.isShareable ?? false,
    startingSets: data?.collectedStartingSets ?? [],
  };
}

/**
 * The type parameters let queries with different key and cursor types share this hook, as long as
 * their pages are `EpiloguePage`.
 */
const useEpilogueList = <Key extends QueryKey, PageParam>(
  query: UseInfiniteQueryOptions<EpiloguePage, Error, InfiniteData<EpiloguePage, PageParam>, Key, PageParam>,
) => {
  // The selector names the field that holds a page's items. `totalCount` is read from the first
  // page and is undefined before that has loaded.
  const { items, firstPage, ...list } = usePagedList(query, ({ list }) => list);
  return { ...list, epilogues: items, totalCount: firstPage?.totalCount };
};

export function useGetCollectedCustomEndingCards({
  enabled = true,
  ...params
}: CollectedCustomEndingCards & { enabled?: boolean }) {
  // The list is renamed because its items are whole epilogues that have custom cards, not the
  // cards themselves.
  const { epilogues: customEndingCards, ...list } = useEpilogueList({
    ...collectedEndingsInfiniteQueries.getCollectedCustomEndingCards(params),
    enabled,
  });
  return { ...list, customEndingCards };
}

/**
 * Loads one epilogue. `enabled` is taken out of the params, so switching it doesn't change the
 * key.
 */
export function useGetCollectedEpilogue({
  enabled = true,
  ...params
}: CollectedEpilogue & { enabled?: boolean }) {
  const { data, isLoading, isFetching } = useQuery({
    ...collectedEndingsQueryKeys.getCollectedEpilogue(params),
    enabled,
  });
  return { epilogue: data, isLoading, isFetching };
}

type EpiloguesOptions = {
  snapshotId: string;
  endingId?: string;
  orderBy: EpilogueOrder;
  enabled?: boolean;
};

/** The epilogues of one ending, or without `endingId` all that have custom cards. */
export function useGetCollectedEpilogues({
  snapshotId,
  endingId,
  orderBy,
  enabled = true,
}: EpiloguesOptions) {
  // Both lists are set up on each render, as hooks can't be conditional. An `endingId` enables
  // this one and disables the other, so at most one fetches.
  const ofEnding = useEpilogueList({
    ...collectedEndingsInfiniteQueries.getCollectedEpilogues({
      snapshotId,
      endingId: endingId ?? "",
      orderBy,
    }),
    enabled: enabled && Boolean(endingId),
  });
  const { customEndingCards: epilogues, ...custom } = useGetCollectedCustomEndingCards({
    snapshotId,
    orderBy,
    enabled: enabled && !endingId,
  });
  // The custom list gets its items back under `epilogues`, so callers needn't know which source
  // was used.
  return endingId ? ofEnding : { ...custom, epilogues };
}

/**
 * Uses the same flattening as the collected lists, so it also returns `epilogues` and
 * `totalCount`.
 */
export const useGetShareEpilogues = ({ enabled = true, ...params }: ShareEpilogues & { enabled?: boolean }) =>
  useEpilogueList({ ...collectedEndingsInfiniteQueries.getShareEpilogues(params), enabled });
