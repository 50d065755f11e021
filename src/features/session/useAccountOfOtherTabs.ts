import { useEffect } from "react";
import { deviceStorage } from "@/platform/storage/deviceStorage";
import { navigationRef } from "@/services/navigation/navigationRef";
import { GUEST_ROUTES } from "@/services/navigation/routes";
import { hasExpired } from "@/services/session/hasExpired";
import { ownsTokens } from "@/services/session/ownsTokens";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { startAnew } from "./startAnew";

/** A room, for one, is nobody else's. */
function isAnybodysPage() {
  const { index, routes } = navigationRef.getRootState() ?? { index: 0, routes: [] };
  const front = routes[index]?.name;
  return front === undefined || (GUEST_ROUTES as readonly string[]).includes(front);
}

/** Starts this tab anew when another one signs its reader out, or somebody else in. */
export function useAccountOfOtherTabs() {
  useEffect(
    () =>
      deviceStorage.watchOtherTabs(() => {
        const { currentUser, setExpired } = useCurrentUserStore.getState();
        if (!currentUser) return;
        if (ownsTokens(currentUser.id)) setExpired(false);
        else if (hasExpired(currentUser.id)) setExpired(true);
        else void startAnew(isAnybodysPage() ? undefined : "/");
      }),
    [],
  );
}
