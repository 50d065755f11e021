/** A step that the browser hasn't taken by then has nowhere to lead. */
const LONGEST_STEP_MS = 1000;

/**
 * Steps back over the topmost pages, in the browser's history and with it in the navigator. Taken off the stack alone,
 * several pages with one address would stay in the history, and back would lead into them.
 */
export const leavePages = (count: number): Promise<void> =>
  new Promise((resolve) => {
    if (count === 0) return resolve();
    const end = () => {
      clearTimeout(timer);
      window.removeEventListener("popstate", end);
      resolve();
    };
    const timer = setTimeout(end, LONGEST_STEP_MS);
    // After the navigator's own listener.
    window.addEventListener("popstate", end);
    window.history.go(-count);
  });
