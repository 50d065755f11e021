import { hasExpired } from "./hasExpired";
import { useCurrentUserStore } from "./useCurrentUserStore";

/**
 * Waits while somebody whose session has ended is asked to sign in again. True when they have; false when their
 * screens are gone.
 */
export const untilSignedInAgain = () =>
  new Promise<boolean>((resolve) => {
    const { currentUser, isExpired, setExpired } = useCurrentUserStore.getState();
    if (!isExpired) {
      if (!currentUser || !hasExpired(currentUser.id)) return resolve(true);
      // Another tab has just heard it.
      setExpired(true);
    }
    const stop = useCurrentUserStore.subscribe((now) => {
      if (now.isExpired) return;
      stop();
      resolve(now.currentUser?.id === currentUser?.id);
    });
  });
