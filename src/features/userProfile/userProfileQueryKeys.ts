/*
 * Pairs each profile request with its cache key, so that hooks, reloads and direct cache writes
 * all address the same entry.
 */
import { createQueryKeys } from "@/services/query/createQueryKeys";
import { getFollowingStatus } from "./api/getFollowingStatus";
import { getMyProfile } from "./api/getMyProfile";
import { getProfile } from "./api/getProfile";
import { getProfileShareLink } from "./api/getProfileShareLink";

export const userProfileQueryKeys = createQueryKeys("@userProfile", {
  /** The signed-in person's own, with what only its owner may know. */
  getMyProfile: { queryKey: null, queryFn: getMyProfile },
  // The id belongs in the key: without it, two profiles would share one cached answer.
  getFollowingStatus: ({ profileId }: { profileId: string }) => ({
    queryKey: [profileId],
    queryFn: () => getFollowingStatus({ profileId }),
  }),
  // Takes the account's id, where its neighbours take the profile's; the two can't be swapped.
  getProfile: ({ zorliUid }: { zorliUid: string }) => ({
    queryKey: [zorliUid],
    queryFn: () => getProfile({ zorliUid }),
  }),
  getProfileShareLink: ({ profileId }: { profileId: string }) => ({
    queryKey: [profileId],
    queryFn: () => getProfileShareLink({ profileId }),
  }),
});
