import type { SelectMode } from "./useSelection";

/** What a screen reader is told of an option's row. */
export const getChoiceProps = (_mode: SelectMode, isChosen: boolean) =>
  ({ role: "menuitem", "aria-selected": isChosen }) as const;
