/*
 * Reads the badge lists and claims badge rewards, with the query cache linking the two. A
 * successful claim first takes the badge out of the cached "challenging" list. After success or
 * failure, the balances, both lists, the earned badges and the profile are then loaded again.
 */
import {
  type InfiniteData,
  type QueryClient,
  useMutation,
  useQuery,
  useQueryClient,
} from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { getAssignments } from "@/features/content/api";
import { etcQueryKeys } from "@/features/content/etcQueries";
import { reloadMyProfile } from "@/features/userProfile/myProfile";
import { refreshBalances } from "@/features/wallet/balance";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import { createNumberedPagesQuery } from "@/services/query/pagedQueries";
import { usePagedList } from "@/services/query/usePagedList";
import type { Assignment, AssignmentClaim, AssignmentPage } from "./records";

/**
 * Split at commas without trimming, so "a,b" gives "a" and "b". The built-in ids apply only when
 * the variable is unset.
 */
const configured = process.env.EXPO_PUBLIC_FEEDBACK_BADGE_IDS;

/** Badges whose reward sheet is followed by the feedback sheet. */
export const FEEDBACK_BADGE_IDS =
  configured?.split(",") ??
  (["68f1a0c2b7d93e5401a0c003", "68f1a0c2b7d93e5401a0c006", "68f1a0c2b7d93e5401a0c00e"] as const);

export const getAssignment = ({ assignmentId }: { assignmentId: string }) =>
  ApiInstance.Tavio.get<Assignment>(apiPath`/assignments/${assignmentId}`);

const postAssignmentPebbit = ({ type }: { type: string }) =>
  ApiInstance.TavioCash.post<AssignmentClaim>("/pebbits", { type });

/** Without a status, the key matches both lists. */
const getAssignmentListKey = (status?: "challenging" | "success") =>
  status ? (["getAssignmentList", status] as const) : (["getAssignmentList"] as const);

/** The first page of earned badges. */
export function useGetSuccessfulAssignments() {
  // `successBadge` is the query's whole data, undefined until it has loaded.
  const { data, isLoading } = useQuery(etcQueryKeys.getSuccessfulAssignments);
  return { successBadge: data, isLoading };
}

const getItems = ({ assignments }: AssignmentPage) => assignments;

/**
 * The status is part of both the key and the request, so the two lists are cached apart.
 */
export function useInfiniteAssignments(status: "challenging" | "success") {
  const { items, ...list } = usePagedList(
    createNumberedPagesQuery({
      queryKey: getAssignmentListKey(status),
      pageSize: 10,
      fetchPage: (params) => getAssignments({ ...params, status }),
      getItems,
    }),
    getItems,
  );
  return { assignments: items, ...list };
}

/** Removes the claimed badge from the list without waiting for the refetch. */
const dropClaimed = (queryClient: QueryClient, type: string) =>
  queryClient.setQueryData<InfiniteData<AssignmentPage>>(
    getAssignmentListKey("challenging"),
    (list) =>
      list && {
        ...list,
        pages: list.pages.map(({ assignments = [] }) => ({
          assignments: assignments.filter((each) => each.type !== type),
        })),
      },
  );

/**
 * The balances load on their own. The profile waits for the list refetches, and a failed refetch
 * doesn't stop it, since `invalidateQueries` doesn't reject for that by default.
 */
async function refreshAfterClaim(queryClient: QueryClient) {
  void refreshBalances(queryClient);
  const keys = [getAssignmentListKey(), etcQueryKeys.getSuccessfulAssignments.queryKey];
  await Promise.all(keys.map((queryKey) => queryClient.invalidateQueries({ queryKey })));
  await reloadMyProfile();
}

/** Claims the reward of a badge. */
export function usePostAssignmentPebbit() {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: postAssignmentPebbit,
    // Runs before `onSettled`, so the badge is gone before the refetch starts. After an error the
    // cached list stays as it was until then.
    onSuccess: (_claim, { type }) => void dropClaimed(queryClient, type),
    onError: handleErrorWithToast,
    // Not awaited, so the mutation ends without waiting for the loads. It also follows errors,
    // since a claim may have been granted although its answer was lost.
    onSettled: () => void refreshAfterClaim(queryClient),
  });
}
