import type { SelectMode } from "./useSelection";

/** Accessibility props of an option. */
export const getChoiceProps = (_mode: SelectMode, isChosen: boolean) =>
  ({ role: "menuitem", "aria-selected": isChosen }) as const;
