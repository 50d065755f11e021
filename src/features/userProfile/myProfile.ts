/*
 * Loads, saves and shares the signed-in user's profile. The query cache and a zustand store hold
 * the same object: a cache subscription copies loaded profiles to the store, and `setUserProfile`
 * writes the other way. Mutations do not patch the profile themselves but call `reloadMyProfile`,
 * whose result reaches the store through that subscription.
 */
import { hashKey, useMutation, useQuery } from "@tanstack/react-query";
import { create } from "zustand";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { retryTransientErrors } from "@/services/query/errorOptions";
import { rootQueryClient } from "@/services/query/rootQueryClient";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { type ProfileAgreement, patchProfile, patchProfileAgreement, postProfileValidation } from "./api";
import { useOnboardingCheck, userProfileQueryKeys } from "./queries";
import type { UserProfile } from "./records";

const { getMyProfile } = userProfileQueryKeys;

/** Runs after each change of the signed-in user's profile. A failure keeps the cached profile and returns undefined. */
export async function reloadMyProfile(): Promise<UserProfile | undefined> {
  // A fetch already under way may carry the profile from before the change, and `fetchQuery` would
  // join it. Cancelling first forces a new request; `staleTime: 0` overrides the infinite default
  // set below.
  await rootQueryClient.cancelQueries({ queryKey: getMyProfile.queryKey });
  return rootQueryClient.fetchQuery({ ...getMyProfile, staleTime: 0 }).catch(() => undefined);
}

/** Loads the signed-in user's profile, which `useUserProfileStore` mirrors. */
export function useMyProfile() {
  const check = useOnboardingCheck();
  const { data, error, isError, refetch } = useQuery({
    ...userProfileQueryKeys.getMyProfile,
    enabled: check.data?.hasOnboarding === true,
    retry: retryTransientErrors,
  });
  return {
    profile: data,
    error,
    hasFailed: !data && (check.isError || isError),
    // The profile query waits for the onboarding check, so the check is repeated while it has no
    // data, otherwise the profile request.
    retry: () => void (check.data ? refetch() : check.refetch()),
  };
}

export function usePatchProfile({ onSuccess }: { onSuccess?: () => void } = {}) {
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: patchProfile,
    // The reload is not awaited, so the callback can run while the old profile is still cached.
    onSuccess() {
      void reloadMyProfile();
      onSuccess?.();
    },
    onError: handleErrorWithToast,
  });
}

const useUpdateProfile = () => reloadMyProfile;

type Variables = ProfileAgreement & { onSuccessCallback?: () => void };

/** Saves that the user has seen or accepted a one-time notice. */
export function usePatchProfileAgreement() {
  const updateProfile = useUpdateProfile();
  return useMutation({
    // Fields are picked by hand because `patchProfileAgreement` sends all but the id as the body,
    // and the callback does not belong there.
    mutationFn: ({ profileId, isAgreed, type }: Variables) =>
      patchProfileAgreement({ profileId, isAgreed, type }),
    // The callback waits for the reload and so can read the new profile. It runs even if the
    // reload fails, since that resolves to undefined.
    async onSuccess(_answer, { onSuccessCallback }) {
      if (useCurrentUserStore.getState().currentUser) await updateProfile();
      onSuccessCallback?.();
    },
  });
}

export const useValidateProfile = () => useMutation({ mutationFn: postProfileValidation });

type UserProfileState = {
  userProfile: UserProfile | null;
  setUserProfile: (profile: UserProfile | null) => void;
};

const { queryKey } = userProfileQueryKeys.getMyProfile;
const MY_PROFILE_HASH = hashKey(queryKey);

/** The signed-in user's profile, or null before it has loaded. Mirrors the query `getMyProfile`. */
export const useUserProfileStore = create<UserProfileState>()((set) => ({
  userProfile: null,
  // The store is set first, so the cache event that follows finds the same object and does not set
  // it again. Null removes the cached query.
  setUserProfile(userProfile) {
    set({ userProfile });
    if (userProfile) rootQueryClient.setQueryData(queryKey, userProfile);
    else rootQueryClient.removeQueries({ queryKey, exact: true });
  },
}));

// Effects run after each load, even if the data is equal: keep no structural sharing.
rootQueryClient.setQueryDefaults(queryKey, {
  structuralSharing: false,
  staleTime: Number.POSITIVE_INFINITY,
  gcTime: Number.POSITIVE_INFINITY,
});
// Cache events also fire for fetch starts and failures. Comparing references filters these out, as
// the data object is then unchanged. Missing data does not clear the store.
rootQueryClient.getQueryCache().subscribe(({ type, query }) => {
  if (type !== "updated" || query.queryHash !== MY_PROFILE_HASH) return;
  const profile: UserProfile | undefined = query.state.data;
  if (profile && profile !== useUserProfileStore.getState().userProfile) {
    useUserProfileStore.setState({ userProfile: profile });
  }
});
