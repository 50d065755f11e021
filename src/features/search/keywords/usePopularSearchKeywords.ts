/*
 * Fetches the popular keywords for the current target and words the audience they belong to,
 * treating an answer as fresh for ten minutes.
 */
import { useQuery } from "@tanstack/react-query";
import { homeQueryKeys } from "@/features/content/homeQueries";
import { useGuestQueryTarget } from "@/features/home/targetPreference";
import type { PopularKeyword } from "@/features/search/records";
import { useUserProfileStore } from "@/features/userProfile/useUserProfileStore";

const TARGET_TEXT_MAP = { all: "", female: "여성향", male: "남성향" };
const TEN_MINUTES = 600_000;
/**
 * Shared so that `keywords` stays the same array across renders without data.
 */
const NONE: PopularKeyword[] = [];

/** What is searched for most, and for whom that was ranked. */
export function usePopularSearchKeywords() {
  const target = useGuestQueryTarget();
  const ownTarget = useUserProfileStore(({ userProfile }) => userProfile?.target);
  const { data } = useQuery({ ...homeQueryKeys.getPopularSearchKeywords(target), staleTime: TEN_MINUTES });
  // The answer's target wins over the profile's, and "all" is the last resort.
  return {
    keywords: data?.keyword ?? NONE,
    targetText: TARGET_TEXT_MAP[data?.target ?? ownTarget ?? "all"] ?? "",
  };
}
