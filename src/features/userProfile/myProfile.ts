import { hashKey, useMutation, useQuery } from "@tanstack/react-query";
import { create } from "zustand";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { retryTransientErrors, rootQueryClient } from "@/services/query/rootQueryClient";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { type ProfileAgreement, patchProfile, patchProfileAgreement, postProfileValidation } from "./api";
import { useOnboardingCheck, userProfileQueryKeys } from "./queries";
import type { UserProfile } from "./records";

const { getMyProfile } = userProfileQueryKeys;

/** After each change of what the own profile holds. A failed load leaves the old record and resolves with nothing. */
export async function reloadMyProfile(): Promise<UserProfile | undefined> {
  await rootQueryClient.cancelQueries({ queryKey: getMyProfile.queryKey });
  return rootQueryClient.fetchQuery({ ...getMyProfile, staleTime: 0 }).catch(() => undefined);
}

/** Loads the signed-in person's own profile; once loaded, `useUserProfileStore` holds it too. */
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
    retry: () => void (check.data ? refetch() : check.refetch()),
  };
}

/** Changes some of the own profile. */
export function usePatchProfile({ onSuccess }: { onSuccess?: () => void } = {}) {
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: patchProfile,
    onSuccess() {
      void reloadMyProfile();
      onSuccess?.();
    },
    onError: handleErrorWithToast,
  });
}

const useUpdateProfile = () => reloadMyProfile;

type Variables = ProfileAgreement & { onSuccessCallback?: () => void };

/** Notes on the profile that its owner has seen or accepted a notice that comes once. */
export function usePatchProfileAgreement() {
  const updateProfile = useUpdateProfile();
  return useMutation({
    mutationFn: ({ profileId, isAgreed, type }: Variables) =>
      patchProfileAgreement({ profileId, isAgreed, type }),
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
const OWN_HASH = hashKey(queryKey);

/**
 * The signed-in person's profile; its presence tells that it has been loaded. Replaced whole, never edited. It
 * mirrors the query `getMyProfile`, whoever loads that.
 */
export const useUserProfileStore = create<UserProfileState>()((set) => ({
  userProfile: null,
  setUserProfile(userProfile) {
    set({ userProfile });
    if (userProfile) rootQueryClient.setQueryData(queryKey, userProfile);
    else rootQueryClient.removeQueries({ queryKey, exact: true });
  },
}));

// Readers take a new record for a new load, even if it says the same.
rootQueryClient.setQueryDefaults(queryKey, {
  structuralSharing: false,
  staleTime: Number.POSITIVE_INFINITY,
  gcTime: Number.POSITIVE_INFINITY,
});
rootQueryClient.getQueryCache().subscribe(({ type, query }) => {
  if (type !== "updated" || query.queryHash !== OWN_HASH) return;
  const profile: UserProfile | undefined = query.state.data;
  if (profile && profile !== useUserProfileStore.getState().userProfile) {
    useUserProfileStore.setState({ userProfile: profile });
  }
});
