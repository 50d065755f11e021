import { isEqual } from "es-toolkit/predicate/isEqual";
import { untilAnswered } from "@/services/query/untilAnswered";
import { authTokenManager } from "@/services/session/authTokenManager";
import { keptUser } from "@/services/session/keptUser";
import { ownsTokens } from "@/services/session/ownsTokens";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { getUser } from "./api/getUser";
import { enterSession } from "./enterSession";
import { setUserSession } from "./setUserSession";

/** Each start renews the tokens. Requests wait for that, and a refusal ends the session. */
async function bringUpToDate() {
  await untilAnswered(() => authTokenManager.refreshTokens());
  const { data: user } = await untilAnswered(getUser);
  const { currentUser, setCurrentUser } = useCurrentUserStore.getState();
  if (currentUser?.id !== user.id || isEqual(currentUser, user)) return;
  keptUser.set(user);
  setCurrentUser(user);
}

/**
 * Opens the session whose tokens are stored. Who was here last sees their pages at once, also without a connection.
 * Without tokens, or when it isn't known whose they are and the server can't be asked, nobody is signed in.
 */
export async function openKeptSession(): Promise<void> {
  const user = keptUser.get();
  if (user && ownsTokens(user.id)) {
    await enterSession(user);
    bringUpToDate().catch(() => {});
    return;
  }
  try {
    const tokens = await authTokenManager.refreshTokens();
    if (typeof tokens.accessToken === "string" && typeof tokens.refreshToken === "string") {
      await setUserSession(tokens);
    }
  } catch {
    // Only a refusal has taken the tokens.
  }
}
