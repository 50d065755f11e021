import { useQuery } from "@tanstack/react-query";
import { useUserProfileStore } from "@/features/userProfile/useUserProfileStore";
import { megaTalkQueryKeys } from "./megaTalkQueryKeys";

/** What the signed-in user holds; `isPending` until the first answer or failure. */
export function useGetPebbitInfo() {
  const hasProfile = useUserProfileStore(({ userProfile }) => Boolean(userProfile?.zorliUid));
  const { data, isPending } = useQuery({ ...megaTalkQueryKeys.getPebbitInfo, enabled: hasProfile });
  return { hasPaid: data?.hasPaid ?? false, quantity: data?.quantity ?? 0, isPending };
}
