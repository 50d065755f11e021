import { unionLogger } from "@/services/logging/unionLogger";
import { authTokenManager } from "@/services/session/authTokenManager";
import { ownsTokens } from "@/services/session/ownsTokens";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { getUser } from "./api/getUser";
import { enterSession } from "./enterSession";
import type { TokenPair } from "./records";

/**
 * Opens a session with a token pair. A failure after the tokens are stored ends it quietly: with them the
 * next start signs the person in.
 */
export async function setUserSession(tokens: TokenPair): Promise<void> {
  authTokenManager.setTokens(tokens);
  const { currentUser, setExpired } = useCurrentUserStore.getState();
  if (currentUser && ownsTokens(currentUser.id)) return setExpired(false);
  try {
    const { data: user } = await getUser(tokens);
    // Meanwhile somebody may have signed out, in as somebody else, or been brought back already.
    if (!ownsTokens(user.id) || useCurrentUserStore.getState().currentUser?.id === user.id) return;
    await enterSession(user);
  } catch {
    unionLogger.warn("[session] not fully opened");
  }
}

export const useSetUserSession = () => setUserSession;
