import { isOnKeys } from "@/platform/isOnKeys";
import { navigationRef } from "@/services/navigation/navigationRef";

const FOCUSABLE = "a, button, input, textarea, [tabindex]";
const SETTLING_MS = 500;

/** Where each element stood that has had the focus: browsers keep ranges true while the page changes. */
const places = new WeakMap<Element, { spot: Range; screen?: string }>();
let last: HTMLElement | undefined;
let movedAt = Number.NEGATIVE_INFINITY;

const getScreen = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined);

export const isInSight = (element: Element) =>
  !element.closest("[inert]") && element.checkVisibility({ visibilityProperty: true });

/** What stands nearest to the place of an element that is gone: mostly the next row. */
function findStandIn(gone: HTMLElement) {
  const place = places.get(gone);
  // Another screen begins where it wants to.
  if (!place || place.screen !== getScreen() || !isOnKeys()) return undefined;
  const { spot } = place;
  let area = spot.startContainer as Element | null;
  while (area?.closest("[data-layer]")) {
    const nearby = [...area.querySelectorAll<HTMLElement>(FOCUSABLE)].filter(
      (candidate) => candidate.tabIndex >= 0 && isInSight(candidate),
    );
    const standIn = nearby.find((candidate) => spot.comparePoint(candidate, 0) >= 0) ?? nearby.at(-1);
    if (standIn) return standIn;
    area = area.parentElement;
  }
  return undefined;
}

/** Also to a button that is off, if only while it works: it still says so, and takes no press. */
export function giveFocusBack(earlier: HTMLElement) {
  const element = earlier.isConnected ? earlier : findStandIn(earlier);
  if (element !== earlier) movedAt = performance.now();
  if (element instanceof HTMLButtonElement) element.disabled = false;
  element?.focus({ preventScroll: true });
  return element !== undefined;
}

document.addEventListener("focusin", ({ target }) => {
  last = target as HTMLElement;
  const spot = document.createRange();
  spot.setStartBefore(last);
  spot.collapse(true);
  places.set(last, { spot, screen: getScreen() });
});

/** A key that was meant for what is gone must not press what stands in for it, which may cost something. */
function refuseHastyPress(event: KeyboardEvent) {
  const isPress = ["Enter", " "].includes(event.key) && !(event.target as Element).matches("input, textarea");
  if (!isPress || performance.now() - movedAt > SETTLING_MS) return;
  event.preventDefault();
  event.stopPropagation();
}
document.addEventListener("keydown", refuseHastyPress, true);

/** Browsers take the focus from what is switched off or goes, and leave people who use the keyboard nowhere. */
new MutationObserver(() => {
  if (!last || (last.isConnected && !last.matches(":disabled"))) return;
  const { activeElement, body } = document;
  if (isOnKeys() && (activeElement === body || activeElement === last)) giveFocusBack(last);
}).observe(document.body, { childList: true, subtree: true, attributeFilter: ["disabled"] });
