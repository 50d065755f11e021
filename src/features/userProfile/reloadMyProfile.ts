import { rootQueryClient } from "@/services/query/rootQueryClient";
import { userProfileQueryKeys } from "./userProfileQueryKeys";

const { getMyProfile, getProfile } = userProfileQueryKeys;

/**
 * After each change of what the own profile holds. The newest load wins, and one that ends after signing out is
 * dropped. What it follows has been done: its own failure leaves the old record and fails nobody.
 */
export async function reloadMyProfile() {
  await rootQueryClient.cancelQueries({ queryKey: getMyProfile.queryKey });
  const profile = await rootQueryClient.fetchQuery({ ...getMyProfile, staleTime: 0 }).catch(() => undefined);
  if (!profile) return;
  // The page that others see, too.
  void rootQueryClient.invalidateQueries({ queryKey: getProfile(profile).queryKey });
}
