/** The history can only remove its last entries. */
export const canRemoveInnerScreens = false;

export const getPagePath = () => window.location.pathname;

/** Makes the next navigation container open the start screen. */
export function resetPagePath() {
  window.history.replaceState(null, "", "/");
}

/** The browser doesn't report steps beyond the start of its history. */
const TIMEOUT_MS = 1000;

/**
 * Closes the topmost screens by going back in the browser's history. Removing them from the stack would leave several
 * history entries with the same URL.
 */
export const goBackInHistory = (count: number): Promise<void> =>
  new Promise((resolve) => {
    if (count === 0) return resolve();
    const finish = () => {
      clearTimeout(timer);
      window.removeEventListener("popstate", finish);
      resolve();
    };
    const timer = setTimeout(finish, TIMEOUT_MS);
    // Runs after the navigator's own listener.
    window.addEventListener("popstate", finish);
    window.history.go(-count);
  });
