/*
 * Defines the profile queries and the hooks that decide when they may run. Keys, requests and
 * cursor pagination are set up once at module level. `useOnboardingCheck` gates profile loading
 * for signed-in users, whereas guests have no check to wait for. The share link is fetched on
 * demand instead of on render.
 */
import { createQueryKeys } from "@lukemorales/query-key-factory";
import { useQuery } from "@tanstack/react-query";
import { etcQueryKeys } from "@/features/content/etcQueries";
import { retryTransientErrors, throwWithoutData } from "@/services/query/errorOptions";
import { createCursorPaginationQuery } from "@/services/query/pagedQueries";
import { addQueryMeta } from "@/services/query/rootQueryClient";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import {
  getFollowingStatus,
  getMyProfile,
  getProfile,
  getProfileShareLink,
  getUserFollowers,
  getUserFollowings,
  getUserProfileContents,
} from "./api";

export const userProfileQueryKeys = createQueryKeys("@userProfile", {
  /** The signed-in user's profile, which has more fields than others' profiles. */
  getMyProfile: { queryKey: null, queryFn: getMyProfile },
  getFollowingStatus: ({ profileId }: { profileId: string }) => ({
    queryKey: [profileId],
    queryFn: () => getFollowingStatus({ profileId }),
  }),
  getProfile: ({ zorliUid }: { zorliUid: string }) => ({
    queryKey: [zorliUid],
    queryFn: () => getProfile({ zorliUid }),
  }),
  getProfileShareLink: ({ profileId }: { profileId: string }) => ({
    queryKey: [profileId],
    queryFn: () => getProfileShareLink({ profileId }),
  }),
});

export const userProfileInfiniteQueries = {
  getUserFollowers: createCursorPaginationQuery(getUserFollowers, 20, "getUserFollowers"),
  getUserFollowings: createCursorPaginationQuery(getUserFollowings, 20, "getUserFollowings"),
  getUserProfileContents: createCursorPaginationQuery(getUserProfileContents, 20, "getUserProfileContents"),
};

addQueryMeta({ isBlockDependent: true }, userProfileInfiniteQueries.getUserProfileContents);

/**
 * Disabled for guests, so without cached data their result stays undefined.
 */
export function useOnboardingCheck() {
  const isSignedIn = useCurrentUserStore((state) => state.currentUser !== null);
  return useQuery({
    ...etcQueryKeys.getHasOnboarding,
    enabled: isSignedIn,
    retry: retryTransientErrors,
    // Several screens check this at once: one request is enough.
    staleTime: 60_000,
  });
}

/** Whether the signed-in user has finished onboarding. Undefined while loading. */
export const useHasOnboarding = (): boolean | undefined => useOnboardingCheck().data?.hasOnboarding;

/** Loads any user's profile. Signed-in users must have finished onboarding. */
export function useGetProfile({
  zorliUid,
  throwOnError = false,
}: {
  /**
   * An empty string keeps the query off, which lets callers pass it before the id is known.
   */
  zorliUid: string;
  /**
   * False by default, so errors are returned in the result. True hands the decision to
   * `throwWithoutData`.
   */
  throwOnError?: boolean;
}) {
  const isGuest = useCurrentUserStore((state) => state.currentUser === null);
  // Undefined while the check loads. The strict comparison with true below keeps the query off
  // then, as well as when onboarding is unfinished.
  const hasOnboarding = useHasOnboarding();
  return useQuery({
    ...userProfileQueryKeys.getProfile({ zorliUid }),
    enabled: zorliUid !== "" && (isGuest || hasOnboarding === true),
    throwOnError: throwOnError && throwWithoutData,
  });
}

/** Returns a function that fetches a profile's public link. */
export function useGetProfileShareLink({ profileId }: { profileId: string }) {
  // `enabled: false` stops automatic fetching, but `refetch` still works. By default it resolves
  // even on failure, so the returned function gives undefined unless an earlier link is cached.
  const { refetch } = useQuery({
    ...userProfileQueryKeys.getProfileShareLink({ profileId }),
    enabled: false,
  });
  return async (): Promise<string | undefined> => (await refetch()).data?.shareUrl;
}
