import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { useUserTargetPreferenceStore } from "./useUserTargetPreferenceStore";

/** The audience that home queries are sent with; the server knows that of signed-in people. */
export function useGuestQueryTarget() {
  const isGuest = useCurrentUserStore(({ currentUser }) => currentUser === null);
  const targetPreference = useUserTargetPreferenceStore((state) => state.targetPreference);
  return isGuest ? targetPreference : undefined;
}
