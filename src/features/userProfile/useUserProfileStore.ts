import { hashKey } from "@tanstack/react-query";
import { create } from "zustand";
import { rootQueryClient } from "@/services/query/rootQueryClient";
import type { UserProfile } from "./records";
import { userProfileQueryKeys } from "./userProfileQueryKeys";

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
