/** A history step that takes longer doesn't happen. */
const MAX_STEP_MS = 1000;

const DUPLICATE_ENTRIES = 2;

/** Missing in older browsers. */
const navigation: Navigation | undefined = window.navigation;
const go = window.history.go.bind(window.history);

/** Until then, the next `popstate` belongs to the app's own `goBack()`. */
let ownStepEnds = 0;
/** Until then, a `popstate` restores the page that the user's back press left. */
let returnEnds = 0;
let returnIndex: number | undefined;
/** Entries moved by the latest step. */
let lastStep = -1;
let pendingTimer: ReturnType<typeof setTimeout> | undefined;

// React Navigation calls `history.go` after each `goBack()`; all other steps are the user's.
window.history.go = (delta) => {
  ownStepEnds = Date.now() + MAX_STEP_MS;
  go(delta);
};
navigation?.addEventListener("currententrychange", ({ from }) => {
  lastStep = (navigation.currentEntry?.index ?? 0) - from.index || -1;
});

/** Skips a duplicate entry. */
function skipDuplicate(event: PopStateEvent) {
  event.stopImmediatePropagation();
  window.history.replaceState({ ...event.state, isDuplicate: false }, "");
  go(-1);
}

/**
 * Calls `handleBack` when the user goes back. If it returns true, the page stays and React Navigation isn't
 * notified. Returns a cleanup function.
 */
export function watchBrowserBack(handleBack: () => boolean): () => void {
  const onPopState = (event: PopStateEvent) => {
    const isOwn = Date.now() < ownStepEnds;
    const index = navigation?.currentEntry?.index;
    const isReturning = Date.now() < returnEnds;
    ownStepEnds = 0;
    returnEnds = 0;
    if (pendingTimer) addDuplicatesAfter(0);
    if (isReturning && index === returnIndex) {
      event.stopImmediatePropagation();
    } else if (isOwn) {
      // React Navigation handles its own steps, except onto a duplicate entry.
      if (!event.state?.isDuplicate) return;
      skipDuplicate(event);
      ownStepEnds = Date.now() + MAX_STEP_MS;
    } else if (handleBack()) {
      event.stopImmediatePropagation();
      returnEnds = Date.now() + MAX_STEP_MS;
      // A second press can come before the page is restored.
      if (!isReturning) returnIndex = index === undefined ? undefined : index - lastStep;
      go(returnIndex === undefined || index === undefined ? -lastStep : returnIndex - index);
    } else if (event.state?.isDuplicate) {
      skipDuplicate(event);
    }
  };
  window.addEventListener("popstate", onPopState, { capture: true });
  return () => window.removeEventListener("popstate", onPopState, { capture: true });
}

function addDuplicatesAfter(delay: number) {
  clearTimeout(pendingTimer);
  pendingTimer = setTimeout(addDuplicateEntries, delay);
}

/** Near the first entry, going back would leave the app. Duplicate entries below the page catch the press. */
export function addDuplicateEntries() {
  pendingTimer = undefined;
  // A new entry would cancel a step in progress.
  const stepEnds = Math.max(ownStepEnds, returnEnds);
  if (Date.now() < stepEnds) return addDuplicatesAfter(stepEnds - Date.now());
  const index = navigation?.currentEntry?.index;
  if (index === undefined) return;
  const isOwnEntry = (steps: number) => navigation?.entries()[index - steps]?.sameDocument;
  const { state } = window.history;
  for (let steps = DUPLICATE_ENTRIES; steps > 0 && !isOwnEntry(steps); steps--) {
    window.history.replaceState({ ...state, isDuplicate: true }, "");
    window.history.pushState(state, "");
  }
}
