/*
 * Reads the recent and popular search keywords and deletes recent ones. The recent list lives in
 * one query cache entry, which `useRecentSearchKeywords` reads and both delete hooks edit through
 * `useDeleteKeywords`. Popular keywords come from a separate query that depends on the target
 * audience and counts as fresh for ten minutes.
 */
import { useMutation, useQuery, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { homeQueryKeys } from "@/features/content/homeQueries";
import { useGuestQueryTarget } from "@/features/home/targetPreference";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { PopularKeyword } from "./records";

type Recent = { keywords?: string[] };
type Options<Variables> = {
  request: (variables: Variables) => Promise<unknown>;
  /**
   * Returns true for a keyword that stays in the list after the deletion.
   */
  isKept: (keyword: string, variables: Variables) => boolean;
};

/** Removes the deleted keywords from the cached list. */
function useDeleteKeywords<Variables>({ request, isKept }: Options<Variables>) {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { queryKey } = homeQueryKeys.getRecentSearchKeywords;
  return useMutation({
    mutationFn: request,
    // Runs only after the request has succeeded, so a failed deletion leaves the cached list as it
    // was.
    onSuccess(_answer, variables) {
      // Not awaited: a list on screen is fetched again in the background while the filtered one
      // below is already shown.
      void queryClient.invalidateQueries({ queryKey });
      // Without a cached list the updater returns undefined and nothing is written. With ["a",
      // "b"] cached, deleting "a" leaves ["b"].
      queryClient.setQueryData(
        queryKey,
        (recent: Recent | undefined) =>
          recent && {
            ...recent,
            keywords: (recent.keywords ?? []).filter((recentKeyword) => isKept(recentKeyword, variables)),
          },
      );
    },
    onError: handleErrorWithToast,
  });
}

const deleteAllRecentSearchKeywords = () => ApiInstance.Tavio.delete<void>("/keyword/recent/purge");

/**
 * Keeping no keyword empties the cached list.
 */
export const useDeleteAllRecentSearchKeywords = () =>
  useDeleteKeywords<void>({ request: deleteAllRecentSearchKeywords, isKept: () => false });

const deleteRecentKeyword = ({ keyword }: { keyword: string }) =>
  ApiInstance.Tavio.delete<void>("/keyword/recent", { params: { keyword } });

export const useDeleteRecentSearchKeyword = () =>
  useDeleteKeywords({
    request: deleteRecentKeyword,
    isKept: (recentKeyword, { keyword }) => recentKeyword !== keyword,
  });

const TARGET_TEXT_MAP = { all: "", female: "여성향", male: "남성향" };
const TEN_MINUTES_MS = 600_000;
/**
 * One shared array, so `keywords` keeps its identity between renders while there is no data, and
 * effects that depend on it don't rerun.
 */
const NO_POPULAR_KEYWORDS: PopularKeyword[] = [];

/** Popular keywords and the target audience they are ranked for. */
export function usePopularSearchKeywords() {
  const target = useGuestQueryTarget();
  const ownTarget = useUserProfileStore(({ userProfile }) => userProfile?.target);
  const { data } = useQuery({ ...homeQueryKeys.getPopularSearchKeywords(target), staleTime: TEN_MINUTES_MS });
  // The target in the response comes first, then the one in the user's profile, then "all". If the
  // response has none and the profile says "female", the text is "여성향".
  return {
    keywords: data?.keyword ?? NO_POPULAR_KEYWORDS,
    targetText: TARGET_TEXT_MAP[data?.target ?? ownTarget ?? "all"] ?? "",
  };
}

const NO_RECENT_KEYWORDS: string[] = [];

export function useRecentSearchKeywords() {
  const { data, isLoading } = useQuery(homeQueryKeys.getRecentSearchKeywords);
  return { keywords: data?.keywords ?? NO_RECENT_KEYWORDS, isLoading };
}
