import { authTokenManager } from "./authTokenManager";
import { keptUser } from "./keptUser";

/** Without a session but still known: the server has ended it, and may have told another tab. */
export const hasExpired = (userId: string) =>
  authTokenManager.getTokens().refreshToken === undefined && keptUser.get()?.id === userId;
