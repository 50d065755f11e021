import type { SelectMode } from "./useSelection";

const ROLES = { text: "menuitemradio", chip: "menuitemcheckbox" } as const;

/** Menu items with a checked state need their own ARIA roles. */
export const getChoiceProps = (mode: SelectMode, isChosen: boolean): object => ({
  role: ROLES[mode],
  "aria-checked": isChosen,
});
