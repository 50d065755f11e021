/*
 * Builds the table of requests that the sign-in pages can make, from the app's settings and the
 * current theme. The kit looks handlers up by these names and sends back what they return, awaited
 * if it is a promise.
 */
import type { TokenPair } from "@/features/session/records";
import { getFreshTokens } from "@/services/session/tokens";
import type { PageRequests } from "./createWebViewKit";

export type AuthKitSettings = {
  debug: boolean;
  appVersion: string;
  platform: "android" | "ios";
  authentication: {
    getAirbridgeUUID: () => Promise<string | null>;
    onAuthenticate: (tokens: TokenPair) => Promise<{ success: boolean }>;
    onUnauthenticate: () => void;
  };
};

/** What the sign-in pages may ask for. */
export const createAuthRequests = (
  { appVersion, platform, authentication }: AuthKitSettings,
  theme: "dark" | "light",
): PageRequests => ({
  get_app: () => ({ appVersion, platform, theme }),
  get_access_token: async () => (await getFreshTokens()).accessToken,
  get_airbridge_uuid: () => authentication.getAirbridgeUUID(),
  async authenticate(payload) {
    // A request without a payload leaves both tokens undefined, and the check below answers it
    // with success false.
    const { accessToken, refreshToken } = payload ?? {};
    if (typeof accessToken !== "string" || typeof refreshToken !== "string") return { success: false };
    return authentication.onAuthenticate({ accessToken, refreshToken });
  },
  unauthenticate: () => authentication.onUnauthenticate(),
});
