import { rootQueryClient } from "@/services/query/rootQueryClient";
import type { ProfileChange, UserProfile } from "./records";
import { reloadMyProfile } from "./reloadMyProfile";
import { userProfileQueryKeys } from "./userProfileQueryKeys";

const { queryKey } = userProfileQueryKeys.getMyProfile;

/** What the server has agreed to holds, also when the profile can't be loaded again. */
export async function takeProfileChange({ birth, ...change }: ProfileChange) {
  const before = rootQueryClient.getQueryData<UserProfile>(queryKey);
  await reloadMyProfile();
  if (!before || rootQueryClient.getQueryData(queryKey) !== before) return;
  rootQueryClient.setQueryData<UserProfile>(queryKey, {
    ...before,
    ...change,
    birth: birth ? `${birth.year}-${birth.month}-${birth.day}` : before.birth,
  });
}
