import { navigationRef } from "./navigationRef";

const CHECK_MS = 50;
const MOST_CHECKS = 100;

/** Acts as soon as something can navigate, or gives up. Returns the function that stops the waiting. */
export function whenNavigationIsReady(act: () => void, giveUp: () => void): () => void {
  if (navigationRef.isReady()) {
    act();
    return () => {};
  }
  let checks = 0;
  const timer = setInterval(() => {
    checks += 1;
    const isReady = navigationRef.isReady();
    if (!isReady && checks < MOST_CHECKS) return;
    clearInterval(timer);
    if (isReady) act();
    else giveUp();
  }, CHECK_MS);
  return () => clearInterval(timer);
}
