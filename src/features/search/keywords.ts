import { useMutation, useQuery, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { homeQueryKeys } from "@/features/content/homeQueries";
import { useGuestQueryTarget } from "@/features/home/targetPreference";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { PopularKeyword } from "./records";

type Recent = { keywords?: string[] };
type Options<Variables> = {
  forget: (variables: Variables) => Promise<unknown>;
  isKept: (keyword: string, variables: Variables) => boolean;
};

/** The words go once the server has forgotten them, before the list is read anew. */
function useForgetKeywords<Variables>({ forget, isKept }: Options<Variables>) {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { queryKey } = homeQueryKeys.getRecentSearchKeywords;
  return useMutation({
    mutationFn: forget,
    onSuccess(_answer, variables) {
      void queryClient.invalidateQueries({ queryKey });
      queryClient.setQueryData(
        queryKey,
        (recent: Recent | undefined) =>
          recent && {
            ...recent,
            keywords: (recent.keywords ?? []).filter((word) => isKept(word, variables)),
          },
      );
    },
    onError: handleErrorWithToast,
  });
}

const deleteAllRecentSearchKeywords = () => ApiInstance.Tavio.delete<void>("/keyword/recent/purge");

export const useDeleteAllRecentSearchKeywords = () =>
  useForgetKeywords<void>({ forget: deleteAllRecentSearchKeywords, isKept: () => false });

const deleteRecentKeyword = ({ keyword }: { keyword: string }) =>
  ApiInstance.Tavio.delete<void>("/keyword/recent", { params: { keyword } });

export const useDeleteRecentSearchKeyword = () =>
  useForgetKeywords({ forget: deleteRecentKeyword, isKept: (word, { keyword }) => word !== keyword });

const TARGET_TEXT_MAP = { all: "", female: "여성향", male: "남성향" };
const TEN_MINUTES = 600_000;
const POPULAR_SEARCH_KEYWORDS_NONE: PopularKeyword[] = [];

/** What is searched for most, and for whom that was ranked. */
export function usePopularSearchKeywords() {
  const target = useGuestQueryTarget();
  const ownTarget = useUserProfileStore(({ userProfile }) => userProfile?.target);
  const { data } = useQuery({ ...homeQueryKeys.getPopularSearchKeywords(target), staleTime: TEN_MINUTES });
  return {
    keywords: data?.keyword ?? POPULAR_SEARCH_KEYWORDS_NONE,
    targetText: TARGET_TEXT_MAP[data?.target ?? ownTarget ?? "all"] ?? "",
  };
}

const RECENT_SEARCH_KEYWORDS_NONE: string[] = [];

/** What the reader searched for lately. The server keeps it. */
export function useRecentSearchKeywords() {
  const { data, isLoading } = useQuery(homeQueryKeys.getRecentSearchKeywords);
  return { keywords: data?.keywords ?? RECENT_SEARCH_KEYWORDS_NONE, isLoading };
}
