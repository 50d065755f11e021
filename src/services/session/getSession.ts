import type { TokenPair } from "@/features/session/records";
import { authTokenManager } from "./authTokenManager";
import { ownsTokens } from "./ownsTokens";
import { useCurrentUserStore } from "./useCurrentUserStore";

/**
 * In whose name requests go: that of the person whom the screens show as signed in, or nobody's. Tokens alone
 * sign nobody in; they may be kept for when the server can be reached again.
 */
export function getSession(): Partial<TokenPair> & { userId?: string } {
  const userId = useCurrentUserStore.getState().currentUser?.id;
  return userId !== undefined && ownsTokens(userId) ? { userId, ...authTokenManager.getTokens() } : {};
}
