import { useEffect } from "react";
import { restartApp } from "@/platform/restartApp";
import { deviceStorage } from "@/platform/storage/deviceStorage";
import { authTokenManager } from "@/services/session/authTokenManager";
import { keptUser } from "@/services/session/keptUser";
import { ownsTokens } from "@/services/session/ownsTokens";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

/** Without a session but still known: the server has ended it, and has told another tab. */
const hasExpired = (userId: string) =>
  authTokenManager.getTokens().refreshToken === undefined && keptUser.get()?.id === userId;

/** When another tab signs its reader out, or somebody else in, this one starts anew: its page is nobody else's. */
export function useAccountOfOtherTabs() {
  useEffect(
    () =>
      deviceStorage.watchOtherTabs(() => {
        const { currentUser, setExpired } = useCurrentUserStore.getState();
        if (!currentUser) return;
        if (ownsTokens(currentUser.id)) setExpired(false);
        else if (hasExpired(currentUser.id)) setExpired(true);
        else restartApp("/");
      }),
    [],
  );
}
