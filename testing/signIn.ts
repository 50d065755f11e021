import type { TestBackend } from "./startBackend";

/** Signs a user in to the app. The backend's URL must be set before the app's modules are preloaded. */
export async function signIn(backend: TestBackend, userId = "user-jiu") {
  const [{ authTokenManager }, { useCurrentUserStore }] = await Promise.all([
    import("@/services/session/tokens"),
    import("@/services/session/useCurrentUserStore"),
  ]);
  authTokenManager.setTokens(await backend.signIn(userId));
  useCurrentUserStore.getState().setCurrentUser({ id: userId, zorliUid: userId.replace("user-", "") });
}
