import { useQuery } from "@tanstack/react-query";
import { useUserProfileStore } from "@/features/userProfile/useUserProfileStore";
import { megaTalkQueryKeys } from "./megaTalkQueryKeys";

/** What the signed-in person holds; `isPending` until it is known. */
export function useGetPebbitInfo() {
  const hasProfile = useUserProfileStore(({ userProfile }) => Boolean(userProfile?.zorliUid));
  const { data } = useQuery({ ...megaTalkQueryKeys.getPebbitInfo, enabled: hasProfile });
  return { hasPaid: data?.hasPaid ?? false, quantity: data?.quantity ?? 0, isPending: !data };
}
