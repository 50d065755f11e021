import type { KeyboardEvent } from "react";
import { type Insets, type PressableProps, View } from "react-native";
import type { RoleProps, RowPart } from "./pressProps";

type Children = PressableProps["children"];

/** React Native Web ignores `hitSlop`, so an invisible child extends the press area. */
export function addHitArea(children: Children, slop?: Insets | null): Children {
  if (!slop) return children;
  const { top = 0, bottom = 0, left = 0, right = 0 } = slop;
  const area = (
    <View style={{ position: "absolute", top: -top, bottom: -bottom, left: -left, right: -right }} />
  );
  return (state) => (
    <>
      {area}
      {typeof children === "function" ? children(state) : children}
    </>
  );
}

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

/** React Native Web handles Space on buttons only, and Enter on `<a>` elements only. */
export function getRoleProps({ role, accessibilityRole }: RoleProps): object {
  const name = role ?? accessibilityRole;
  return name && name in KEYS ? { onKeyDown } : {};
}

/** Its clicks and keys bubble to the row. */
export const getPartProps = ({ role, label, isChecked, isDisabled }: RowPart): object => ({
  role,
  "aria-label": label,
  "aria-checked": isChecked,
  "aria-disabled": isDisabled || undefined,
  tabIndex: isDisabled ? -1 : 0,
  ...getRoleProps({ role }),
});
