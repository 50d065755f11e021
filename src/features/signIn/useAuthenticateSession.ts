import type { TokenPair } from "@/features/session/records";
import { setUserSession } from "@/features/session/setUserSession";
import { readJwtClaims } from "@/lib/jwt";
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { authTokenManager } from "@/services/session/authTokenManager";
import { keptUser } from "@/services/session/keptUser";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { clearDevice } from "./clearDevice";
import { unsetUserSession } from "./unsetUserSession";

/** Who was signed out by the server has left their screens and unsent words: nobody else is to find them. */
function makeRoomFor({ refreshToken }: TokenPair) {
  const { currentUser, isExpired, setExpired } = useCurrentUserStore.getState();
  const last = currentUser ?? keptUser.get();
  if (!last || readJwtClaims(refreshToken)?.id === last.id) return;
  clearDevice();
  // The login stands until the new session does.
  setExpired(isExpired);
}

const UNFINISHED = "연결이 불안정해요. 다시 연결되면 로그인을 마칠게요";

/** What the sign-in pages may ask of the app. */
const authentication = {
  async onAuthenticate(tokens: TokenPair): Promise<{ success: boolean; message?: string }> {
    try {
      makeRoomFor(tokens);
      await setUserSession(tokens);
      if (useCurrentUserStore.getState().currentUser) return { success: true };
      // With the tokens the session opens as soon as the server can be asked whose it is.
      const isKept = authTokenManager.getTokens().refreshToken === tokens.refreshToken;
      return { success: false, message: isKept ? UNFINISHED : undefined };
    } catch {
      return { success: false };
    }
  },
  getAirbridgeUUID: (): Promise<string | null> => AirbridgeController.getDeviceUUID().catch(() => null),
  onUnauthenticate() {
    unsetUserSession().catch(() => {});
  },
};

export const useAuthenticateSession = () => authentication;
