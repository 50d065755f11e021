import type { TestBackend } from "./startBackend";

/** Signs somebody in to the app's own modules, which must have learned the backend's address before. */
export async function signIn(backend: TestBackend, userId = "user-jiu") {
  const [{ authTokenManager }, { useCurrentUserStore }] = await Promise.all([
    import("@/services/session/authTokenManager"),
    import("@/services/session/useCurrentUserStore"),
  ]);
  authTokenManager.setTokens(await backend.signIn(userId));
  useCurrentUserStore.getState().setCurrentUser({ id: userId, zorliUid: userId.replace("user-", "") });
}
