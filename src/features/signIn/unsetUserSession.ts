import { deleteDeviceToken } from "@/features/notifications/api/deleteDeviceToken";
import { isApiError } from "@/services/http/errors";
import { isNotFound } from "@/services/http/isNotFound";
import { authTokenManager } from "@/services/session/authTokenManager";
import { clearDevice } from "./clearDevice";

/** The session has ended on the server already, or the token is gone: nothing keeps the device signed in. */
const isAlreadyOver = (error: unknown) =>
  isNotFound(error) || (isApiError(error) && error.metadata.statusCode === 401);

/** Whoever signs out isn't asked to sign in for it, when the session turns out to have ended. */
async function takeDeviceFromAccount() {
  let stop = () => {};
  const refused = new Promise<void>((resolve) => {
    stop = authTokenManager.watchRefusals(() => void resolve());
  });
  await Promise.race([deleteDeviceToken(), refused]).finally(stop);
}

/**
 * Ends the session. Without a connection it fails and the person stays signed in, so that the account's push
 * messages don't go on arriving here; an account that was withdrawn has none.
 */
export async function unsetUserSession({ isWithdrawn = false } = {}): Promise<void> {
  try {
    if (!isWithdrawn) await takeDeviceFromAccount();
  } catch (error) {
    if (!isAlreadyOver(error)) throw error;
  }
  clearDevice();
}

export const useUnsetUserSession = () => unsetUserSession;
