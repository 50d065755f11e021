import { getPartProps, type RowPart } from "./getPartProps";

type Options = RowPart & {
  /** The row contains other buttons. */
  hasButtons: boolean;
};

/** A row that is one accessible element hides the buttons inside it. Then a part of the row takes its role. */
export function getRowProps({ hasButtons, ...part }: Options) {
  if (hasButtons) return { row: { accessible: false, tabIndex: -1 } as const, part: getPartProps(part) };
  const { role, label, isChecked } = part;
  return {
    row: { accessibilityRole: role, accessibilityLabel: label, "aria-checked": isChecked },
    part: {},
  };
}
