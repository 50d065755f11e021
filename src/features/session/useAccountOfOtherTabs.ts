import { useEffect } from "react";
import { restartApp } from "@/platform/restartApp";
import { deviceStorage } from "@/platform/storage/deviceStorage";
import { ownsTokens } from "@/services/session/tokens";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

/** Starts this tab anew when another one signs its reader out, or somebody else in. */
export function useAccountOfOtherTabs() {
  useEffect(
    () =>
      deviceStorage.watchOtherTabs(() => {
        const { currentUser } = useCurrentUserStore.getState();
        if (currentUser && !ownsTokens(currentUser.id)) restartApp();
      }),
    [],
  );
}
