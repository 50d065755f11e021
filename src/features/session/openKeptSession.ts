import { authTokenManager } from "@/services/session/authTokenManager";
import { setUserSession } from "./setUserSession";

/** Opens the session whose tokens are stored. Without any, or when it fails, nobody is signed in. */
export async function openKeptSession(): Promise<void> {
  try {
    const tokens = await authTokenManager.refreshTokens();
    if (typeof tokens.accessToken === "string" && typeof tokens.refreshToken === "string") {
      await setUserSession(tokens);
    }
  } catch {
    // Only a refusal has taken the tokens.
  }
}
