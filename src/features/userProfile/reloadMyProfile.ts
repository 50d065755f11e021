import { rootQueryClient } from "@/services/query/rootQueryClient";
import type { UserProfile } from "./records";
import { userProfileQueryKeys } from "./userProfileQueryKeys";

const { getMyProfile } = userProfileQueryKeys;

/** After each change of what the own profile holds. A failed load leaves the old record and resolves with nothing. */
export async function reloadMyProfile(): Promise<UserProfile | undefined> {
  await rootQueryClient.cancelQueries({ queryKey: getMyProfile.queryKey });
  return rootQueryClient.fetchQuery({ ...getMyProfile, staleTime: 0 }).catch(() => undefined);
}
