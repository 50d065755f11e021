import { deleteDeviceToken } from "@/features/notifications/api/deleteDeviceToken";
import { isApiError } from "@/services/http/errors";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { forgetPerson } from "./forgetPerson";
import { leaveSession } from "./leaveSession";

/** The session has ended on the server already, or the token is gone: nothing keeps the device signed in. */
const isAlreadyOver = (error: unknown) =>
  isApiError(error) && (error.metadata.statusCode === 401 || error.metadata.statusCode === 404);

/**
 * Ends the session. Without a connection it fails and the person stays signed in, so that the account's push
 * messages don't go on arriving here; an account that was withdrawn has none.
 */
export async function unsetUserSession({ isWithdrawn = false } = {}): Promise<void> {
  try {
    if (!isWithdrawn) await deleteDeviceToken();
  } catch (error) {
    if (!isAlreadyOver(error)) throw error;
  }
  // The server may have refused the session at that: then it has ended, but for the words that were kept.
  if (useCurrentUserStore.getState().currentUser) leaveSession();
  else forgetPerson();
}

export const useUnsetUserSession = () => unsetUserSession;
