/*
 * Gives the sign-in web pages one fixed object for starting and ending the app's session, with
 * failures turned into values or dropped.
 */
import type { TokenPair } from "@/features/session/records";
import { setUserSession } from "@/features/session/setUserSession";
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { unsetUserSession } from "./unsetUserSession";

/** What the sign-in pages may ask of the app. */
const authentication = {
  async onAuthenticate(tokens: TokenPair): Promise<{ success: boolean }> {
    try {
      await setUserSession(tokens);
      // A resolved call isn't enough for success; a current user must be in the store as well.
      return { success: useCurrentUserStore.getState().currentUser !== null };
    } catch {
      return { success: false };
    }
  },
  getAirbridgeUUID: (): Promise<string | null> => AirbridgeController.getDeviceUUID().catch(() => null),
  onUnauthenticate() {
    // Not awaited, so the page can't tell whether signing out worked.
    unsetUserSession().catch(() => {});
  },
};

export const useAuthenticateSession = () => authentication;
