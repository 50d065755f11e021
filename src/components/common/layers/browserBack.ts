/** A history step that takes longer doesn't happen. */
const LONGEST_STEP_MS = 1000;

const FLOOR_DEPTH = 2;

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
let waitingFloor: ReturnType<typeof setTimeout> | undefined;

// React Navigation calls `history.go` after each `goBack()`; all other steps are the user's.
window.history.go = (delta) => {
  ownStepEnds = Date.now() + LONGEST_STEP_MS;
  go(delta);
};
navigation?.addEventListener("currententrychange", ({ from }) => {
  lastStep = (navigation.currentEntry?.index ?? 0) - from.index || -1;
});

/** Skips a duplicate entry. */
function passFloor(event: PopStateEvent) {
  event.stopImmediatePropagation();
  window.history.replaceState({ ...event.state, isFloor: false }, "");
  go(-1);
}

/**
 * Calls `takePress` when the user goes back. If it returns true, the page stays and React Navigation isn't
 * notified. Returns a cleanup function.
 */
export function watchBrowserBack(takePress: () => boolean): () => void {
  const onPopState = (event: PopStateEvent) => {
    const isOwn = Date.now() < ownStepEnds;
    const index = navigation?.currentEntry?.index;
    const isReturning = Date.now() < returnEnds;
    ownStepEnds = 0;
    returnEnds = 0;
    if (waitingFloor) layFloorAfter(0);
    if (isReturning && index === returnIndex) {
      event.stopImmediatePropagation();
    } else if (isOwn) {
      // React Navigation handles its own steps, except onto a duplicate entry.
      if (!event.state?.isFloor) return;
      passFloor(event);
      ownStepEnds = Date.now() + LONGEST_STEP_MS;
    } else if (takePress()) {
      event.stopImmediatePropagation();
      returnEnds = Date.now() + LONGEST_STEP_MS;
      // A second press can come before the page is restored.
      if (!isReturning) returnIndex = index === undefined ? undefined : index - lastStep;
      go(returnIndex === undefined || index === undefined ? -lastStep : returnIndex - index);
    } else if (event.state?.isFloor) {
      passFloor(event);
    }
  };
  window.addEventListener("popstate", onPopState, { capture: true });
  return () => window.removeEventListener("popstate", onPopState, { capture: true });
}

function layFloorAfter(delay: number) {
  clearTimeout(waitingFloor);
  waitingFloor = setTimeout(layFloor, delay);
}

/** Near the first entry, going back would leave the app. Duplicate entries below the page catch the press. */
export function layFloor() {
  waitingFloor = undefined;
  // A new entry would cancel a step in progress.
  const stepEnds = Math.max(ownStepEnds, returnEnds);
  if (Date.now() < stepEnds) return layFloorAfter(stepEnds - Date.now());
  const index = navigation?.currentEntry?.index;
  if (index === undefined) return;
  const isOurs = (steps: number) => navigation?.entries()[index - steps]?.sameDocument;
  const { state } = window.history;
  for (let steps = FLOOR_DEPTH; steps > 0 && !isOurs(steps); steps--) {
    window.history.replaceState({ ...state, isFloor: true }, "");
    window.history.pushState(state, "");
  }
}
