import type { SelectMode } from "./useSelection";

const ROLES = { text: "menuitemradio", chip: "menuitemcheckbox" } as const;

/** In browsers a plain menu item can't be chosen: one of several, or one among others, it has a role of its own. */
export const getChoiceProps = (mode: SelectMode, isChosen: boolean): object => ({
  role: ROLES[mode],
  "aria-checked": isChosen,
});
