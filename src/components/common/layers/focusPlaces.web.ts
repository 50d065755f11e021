import { isOnKeys } from "@/platform/isOnKeys";
import { navigationRef } from "@/services/navigation/navigationRef";

const FOCUSABLE = "a, button, input, textarea, [tabindex]";
const SETTLING_MS = 500;

/** Where each element stood that has had the focus: browsers keep ranges true while the page changes. */
const places = new WeakMap<Element, { spot: Range; screen?: string }>();
let last: HTMLElement | undefined;
/** By layer: the top one gives the focus back to it. 0 stands for the screens. */
export const lastFocused = new Map<number, HTMLElement>();
let moved: { to?: Element; at: number } = { at: 0 };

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

/** Texts take the focus only for as long as they have it: a press on them means nothing. */
export function giveFocus(element: HTMLElement, options: FocusOptions = { preventScroll: true }) {
  element.focus(options);
  if (document.activeElement === element || element.hasAttribute("tabindex")) return;
  const forget = () => element.removeAttribute("tabindex");
  element.tabIndex = -1;
  element.addEventListener("blur", forget, { once: true });
  element.focus(options);
  if (document.activeElement !== element) forget();
}

/** Also to a button that is off, if only while it works: it still says so, and takes no press. */
export function giveFocusBack(earlier: HTMLElement) {
  const element = earlier.isConnected ? earlier : findStandIn(earlier);
  if (!element) return false;
  const isStandIn = element !== earlier;
  if (isStandIn) moved = { to: element, at: performance.now() };
  if (element instanceof HTMLButtonElement) element.disabled = false;
  giveFocus(element, { preventScroll: !isStandIn });
  return true;
}

export function rememberFocus(element: HTMLElement) {
  const layer = element.closest<HTMLElement>("[data-layer]");
  if (layer) lastFocused.set(Number(layer.dataset.layer), element);
}

function notePlace({ target }: FocusEvent) {
  last = target as HTMLElement;
  const spot = document.createRange();
  spot.setStartBefore(last);
  spot.collapse(true);
  places.set(last, { spot, screen: getScreen() });
  rememberFocus(last);
}

/** A key that was meant for what is gone must not press what stands in for it, which may cost something. */
function refuseHastyPress(event: KeyboardEvent) {
  const isPress = ["Enter", " "].includes(event.key) && !(event.target as Element).matches("input, textarea");
  if (!isPress || event.target !== moved.to || performance.now() - moved.at > SETTLING_MS) return;
  event.preventDefault();
  event.stopPropagation();
}

/** Browsers take the focus from what is switched off or goes, and leave people who use the keyboard nowhere. */
function replaceLost() {
  if (!last || (last.isConnected && !last.matches(":disabled"))) return;
  const { activeElement, body } = document;
  if (isOnKeys() && (activeElement === body || activeElement === last)) giveFocusBack(last);
}

/** From the app's start on: what got the focus earlier would have no place. Returns the function that ends it. */
export function watchFocus() {
  const observer = new MutationObserver(replaceLost);
  observer.observe(document.body, { childList: true, subtree: true, attributeFilter: ["disabled"] });
  document.addEventListener("focusin", notePlace);
  document.addEventListener("keydown", refuseHastyPress, true);
  return () => {
    lastFocused.clear();
    observer.disconnect();
    document.removeEventListener("focusin", notePlace);
    document.removeEventListener("keydown", refuseHastyPress, true);
  };
}
