import { getPartProps, type RowPart } from "./getPartProps";

type Options = RowPart & {
  /** The row holds buttons of its own. */
  hasButtons: boolean;
};

/**
 * A row that is one element for keys and screen readers would swallow the buttons in it: then its own part stands
 * for it, and the row only takes the presses.
 */
export function getRowProps({ hasButtons, ...part }: Options) {
  if (hasButtons) return { row: { accessible: false, tabIndex: -1 } as const, part: getPartProps(part) };
  const { role, label, isChecked } = part;
  return {
    row: { accessibilityRole: role, accessibilityLabel: label, "aria-checked": isChecked },
    part: {},
  };
}
