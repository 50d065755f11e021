import { useEffect, useState } from "react";
import { useUserTargetPreferenceStore } from "@/features/home/targetPreference";
import { navigationRef } from "@/services/navigation/navigationRef";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { useHasHydrated } from "@/services/storage/typedPersist";

const getRouteName = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined);

/** Visible on the home, for guests without a stored preference. */
export function useCheckGuestPreference() {
  const [routeName, setRouteName] = useState(getRouteName);
  useEffect(() => navigationRef.addListener("state", () => setRouteName(getRouteName())), []);
  const hasHydrated = useHasHydrated(useUserTargetPreferenceStore);
  const isGuest = useCurrentUserStore(({ currentUser }) => !currentUser?.zorliUid);
  const hasPreference = useUserTargetPreferenceStore(
    ({ targetPreference }) => targetPreference !== undefined,
  );
  return { visible: hasHydrated && isGuest && !hasPreference && routeName === "HomeScreen" };
}
