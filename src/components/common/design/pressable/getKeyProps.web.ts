/*
 * Makes the space bar click elements of the listed roles; others get no handler.
 */
import type { KeyboardEvent } from "react";

const ROLES = new Set([
  "checkbox",
  "menuitem",
  "menuitemcheckbox",
  "menuitemradio",
  "option",
  "radio",
  "switch",
  "tab",
]);

function onKeyDown(event: KeyboardEvent<HTMLElement>) {
  // Holding the key clicks once, and a space typed in a nested element is ignored.
  if (event.key !== " " || event.repeat || event.target !== event.currentTarget) return;
  event.preventDefault();
  event.currentTarget.click();
}

/** React Native Web lets the space bar press buttons only. */
export const getKeyProps = (role?: string): object => (role && ROLES.has(role) ? { onKeyDown } : {});
