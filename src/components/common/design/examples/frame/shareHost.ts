import type { RefObject } from "react";

/**
 * A ref for a second host: calls go to it while it is there, and back to the app's own host afterwards. Without this
 * the app would stay without dialogs or toasts.
 */
export function shareHost<Host>(shared: RefObject<Host | null>) {
  return (host: Host | null) => {
    const former = shared.current;
    shared.current = host;
    return () => {
      if (shared.current === host) shared.current = former;
    };
  };
}
