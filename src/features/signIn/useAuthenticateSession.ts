import type { TokenPair } from "@/features/session/records";
import { setUserSession } from "@/features/session/setUserSession";
import { readJwtClaims } from "@/lib/jwt";
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { keptUser } from "@/services/session/keptUser";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { forgetPerson } from "./forgetPerson";
import { unsetUserSession } from "./unsetUserSession";

/** Who was signed out by the server may have left unsent words: nobody else is to find them. */
function makeRoomFor({ refreshToken }: TokenPair) {
  const last = keptUser.get();
  if (last && readJwtClaims(refreshToken)?.id !== last.id) forgetPerson();
}

/** What the sign-in pages may ask of the app. */
const authentication = {
  async onAuthenticate(tokens: TokenPair): Promise<{ success: boolean }> {
    try {
      makeRoomFor(tokens);
      await setUserSession(tokens);
      return { success: useCurrentUserStore.getState().currentUser !== null };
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
