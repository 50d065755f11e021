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
  if (repeat || target !== currentTarget || key !== KEYS[currentTarget.getAttribute("role") ?? ""]) return;
  event.preventDefault();
  currentTarget.click();
}

/** React Native Web lets the space bar press buttons only, and leaves Enter on a link to browsers, which know only `<a>`. */
export function getRoleProps({ role, accessibilityRole }: RoleProps): object {
  const name = role ?? accessibilityRole;
  return name && name in KEYS ? { onKeyDown } : {};
}
