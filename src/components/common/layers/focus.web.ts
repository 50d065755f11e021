import { type RefObject, useEffect, useLayoutEffect, useRef } from "react";
import type { TextInput } from "react-native";
import { isUsingKeyboard } from "@/platform/isUsingKeyboard";
import { navigationRef } from "@/services/navigation/navigationRef";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";

const ARRIVAL_MS = 100;

/** The element focused last, by layer id; on layer 0, which holds the screens, by route key. */
const lastFocused = new Map<number | string, HTMLElement>();

const getLayer = (id: number) => document.querySelector<HTMLElement>(`[data-layer="${id}"]`);
const getRoute = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined);
const getFocusKey = (layerId: number) => layerId || (getRoute()?.key ?? 0);
const getRouteTitle = () => getRoute() && (navigationRef.getCurrentOptions() as { title?: string })?.title;

const findHeading = () =>
  [...document.querySelectorAll<HTMLElement>('[data-layer="0"] :is(h1, h2, [role="heading"])')].find(
    (heading) => heading.checkVisibility() && !heading.closest("[data-layer] [inert]"),
  );

export function getPageTitle() {
  const title = getRouteTitle() ?? findHeading()?.textContent;
  return title ? `${title} - 타비오` : "타비오";
}

function rememberFocus(element: HTMLElement) {
  const layer = element.parentElement?.closest<HTMLElement>("[data-layer]");
  if (layer) lastFocused.set(getFocusKey(Number(layer.dataset.layer)), element);
}
document.addEventListener("focusin", ({ target }) => rememberFocus(target as HTMLElement));

/** Focuses the element that had the focus last, else the start of the layer or screen. */
function restoreFocus(layerId: number) {
  const layer = getLayer(layerId);
  const isNewPage = layerId === 0 && lastFocused.size === 0;
  const { activeElement } = document;
  // ":focus" doesn't match an iframe whose page has the focus.
  const hasFocus = activeElement !== layer && layer?.contains(activeElement);
  if (!layer || isNewPage || hasFocus) return;
  const last = lastFocused.get(getFocusKey(layerId));
  for (const [key, element] of lastFocused) if (!element.isConnected) lastFocused.delete(key);
  // The first heading of a screen with a title can be anywhere.
  const heading = getRouteTitle() ? undefined : findHeading();
  const start = layerId ? layer.querySelector<HTMLElement>('[role="dialog"], [role="menu"]') : heading;
  if (start) start.tabIndex = -1;
  for (const element of [last, start, layer]) {
    element?.focus({ preventScroll: true });
    if (element === document.activeElement) return;
  }
}

export function useLayerFocus(topLayerId: number) {
  useLayoutEffect(() => restoreFocus(topLayerId), [topLayerId]);
}

/** Waits for the screen's first content, whose heading also names the page. */
export function useScreenFocus(isLoaded: boolean) {
  const isInFront = useIsScreenFocused();
  useEffect(() => {
    if (!isLoaded || !isInFront) return;
    const timer = setTimeout(() => {
      document.title = getPageTitle();
      const isField = lastFocused.get(getFocusKey(0))?.matches("input, textarea");
      // Focusing a field would open the keyboard of a touch screen.
      if (isUsingKeyboard() || !isField) restoreFocus(0);
    }, ARRIVAL_MS);
    return () => clearTimeout(timer);
  }, [isLoaded, isInFront]);
}

/** Keyboard users: focuses the input before their button unmounts, or once the dialog above it closes. */
export function focusForKeyboardUser({ current }: RefObject<TextInput | null>) {
  if (!current || !isUsingKeyboard()) return;
  current.focus();
  rememberFocus(current as unknown as HTMLElement);
}

/** Keyboard users: focuses the field after sending, since the send button is disabled or has another function then. */
export function useFocusAfterKeyboardSubmit(field: RefObject<TextInput | null>, text: string) {
  const hadText = useRef(false);
  useEffect(() => {
    if (hadText.current && text === "" && isUsingKeyboard()) field.current?.focus();
    hadText.current = text !== "";
  }, [field, text]);
}
