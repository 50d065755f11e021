/*
 * Gives elements of certain roles the key that should click them. The handler is shared and looks
 * the role up in the DOM when a key is pressed.
 */
import type { KeyboardEvent } from "react";
import type { RoleProps } from "./getRoleProps";

const KEYS: Record<string, string> = {
  checkbox: " ",
  link: "Enter",
  menuitem: " ",
  menuitemcheckbox: " ",
  menuitemradio: " ",
  option: " ",
  radio: " ",
  switch: " ",
  tab: " ",
};

function onKeyDown(event: KeyboardEvent<HTMLElement>) {
  const { currentTarget, key, repeat, target } = event;
  // An element without a role looks up "", finds no key and is ignored.
  if (repeat || target !== currentTarget || key !== KEYS[currentTarget.getAttribute("role") ?? ""]) return;
  // Space would otherwise scroll the page as well.
  event.preventDefault();
  currentTarget.click();
}

/** React Native Web handles Space on buttons only, and Enter on `<a>` elements only. */
export function getRoleProps({ role, accessibilityRole }: RoleProps): object {
  const name = role ?? accessibilityRole;
  return name && name in KEYS ? { onKeyDown } : {};
}
