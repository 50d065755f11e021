import type { Route } from "@react-navigation/native";
import { giveFocus, isInSight } from "@/components/common/layers/focusPlaces.web";
import { isOnKeys } from "@/platform/isOnKeys";
import { navigationRef } from "@/services/navigation/navigationRef";

/** The screens, without the sheets and dialogs above them. */
const SCREENS = '[data-layer="0"]';
const IN_SCREENS = `${SCREENS} *`;
const HEADINGS = `${SCREENS} :is(h1, h2, [role="heading"])`;
/** A screen that has no heading by then has none. */
const MOST_WAIT_MS = 30_000;

const isField = (element: Element) =>
  element instanceof HTMLInputElement || element instanceof HTMLTextAreaElement;
const hasFocus = () => {
  const { activeElement } = document;
  return activeElement?.matches(IN_SCREENS) === true && isInSight(activeElement);
};

const getKey = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined);
const findHeading = () =>
  [...document.querySelectorAll<HTMLElement>(HEADINGS)].find(
    (heading) => heading.textContent?.trim() && isInSight(heading),
  );

/** Tabs, and screens without a heading of their own: the first one there stands somewhere in their middle. */
const hasTitle = () => Boolean(navigationRef.getCurrentOptions()?.["title" as never]);

const names = new Map<string, string>();
const lastFocused = new Map<string, HTMLElement>();
let current: string | undefined;
let stopWaiting = () => {};

/** Calls `settle` until it says that all is done: a screen's code and data may still be on their way. */
function settleOnceDrawn(settle: () => boolean) {
  stopWaiting();
  if (settle()) return;
  const observer = new MutationObserver(() => settle() && stopWaiting());
  observer.observe(document.body, { childList: true, subtree: true, attributeFilter: ["inert"] });
  const timer = setTimeout(() => stopWaiting(), MOST_WAIT_MS);
  stopWaiting = () => {
    observer.disconnect();
    clearTimeout(timer);
  };
}

function nameScreen(key: string) {
  if (hasTitle()) return true;
  const name = findHeading()?.textContent?.trim();
  if (!name) return false;
  names.set(key, name);
  document.title = `${name} - 타비오`;
  return true;
}

/** What had the focus gets it back, but no field whose keyboard would come up for a finger. */
function takeFocus(key: string) {
  if (hasFocus()) return true;
  const earlier = lastFocused.get(key);
  if (earlier?.isConnected && isInSight(earlier)) {
    if (isField(earlier) && !isOnKeys()) return true;
    earlier.focus({ preventScroll: true });
    if (hasFocus()) return true;
  }
  const beginning = hasTitle() ? document.querySelector<HTMLElement>(SCREENS) : findHeading();
  if (beginning && beginning !== document.activeElement) giveFocus(beginning);
  // A tab shows what it holds a moment after itself.
  return hasFocus() || (hasTitle() && !earlier?.isConnected);
}

/**
 * A new screen begins at its heading, which is also the page's title, or at its top; one that comes back, where it was
 * left.
 */
export const screenFocus = {
  getName: (route?: Pick<Route<string>, "key">) => route && names.get(route.key),
  begin() {
    const key = getKey();
    current = key;
    if (key) settleOnceDrawn(() => nameScreen(key));
  },
  arrive() {
    const key = getKey();
    if (!key || key === current) return;
    current = key;
    for (const [screen, element] of lastFocused) if (!element.isConnected) lastFocused.delete(screen);
    settleOnceDrawn(() => {
      const isNamed = nameScreen(key);
      return takeFocus(key) && isNamed;
    });
  },
};

document.addEventListener("focusin", ({ target }) => {
  const key = getKey();
  if (key && target instanceof HTMLElement && target.matches(IN_SCREENS)) lastFocused.set(key, target);
});
