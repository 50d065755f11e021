import { createQueryKeys } from "@lukemorales/query-key-factory";
import { useQuery } from "@tanstack/react-query";
import { etcQueryKeys } from "@/features/content/etcQueryKeys";
import { createCursorPaginationQuery } from "@/services/query/pagedQueries";
import { addQueryMeta, retryTransientErrors, throwWithoutData } from "@/services/query/rootQueryClient";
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
  /** The signed-in person's own, with what only its owner may know. */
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

const FRESH_MS = 60_000;

export function useOnboardingCheck() {
  const isSignedIn = useCurrentUserStore((state) => state.currentUser !== null);
  return useQuery({
    ...etcQueryKeys.getHasOnboarding,
    enabled: isSignedIn,
    retry: retryTransientErrors,
    // Screens that open together share one answer.
    staleTime: FRESH_MS,
  });
}

/** Whether the signed-in person has finished onboarding; absent while it isn't known. */
export const useHasOnboarding = (): boolean | undefined => useOnboardingCheck().data?.hasOnboarding;

/** Anybody's profile; a signed-in viewer must have finished onboarding. */
export function useGetProfile({
  zorliUid,
  throwOnError = false,
}: {
  zorliUid: string;
  throwOnError?: boolean;
}) {
  const isGuest = useCurrentUserStore((state) => state.currentUser === null);
  const hasOnboarding = useHasOnboarding();
  return useQuery({
    ...userProfileQueryKeys.getProfile({ zorliUid }),
    enabled: zorliUid !== "" && (isGuest || hasOnboarding === true),
    throwOnError: throwOnError && throwWithoutData,
  });
}

/** Gives a function that fetches a profile's public link, when somebody wants to share it. */
export function useGetProfileShareLink({ profileId }: { profileId: string }) {
  const { refetch } = useQuery({
    ...userProfileQueryKeys.getProfileShareLink({ profileId }),
    enabled: false,
  });
  return async (): Promise<string | undefined> => (await refetch()).data?.shareUrl;
}
