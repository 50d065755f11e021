/*
 * Loads a profile by `zorliUid` through the shared query definition, and holds the request back
 * until the id and the viewer's state allow it.
 */
import { useQuery } from "@tanstack/react-query";
import { throwWithoutData } from "@/services/query/throwWithoutData";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { useHasOnboarding } from "./useHasOnboarding";
import { userProfileQueryKeys } from "./userProfileQueryKeys";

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
  // While onboarding is unknown, `hasOnboarding` is undefined and a signed-in viewer waits. A
  // guest doesn't, as the check never runs for guests.
  return useQuery({
    ...userProfileQueryKeys.getProfile({ zorliUid }),
    enabled: zorliUid !== "" && (isGuest || hasOnboarding === true),
    throwOnError: throwOnError && throwWithoutData,
  });
}
