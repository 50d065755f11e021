import { Platform } from "react-native";
import type { SelectMode } from "@/components/common/design/select/useSelection";
import { getPartProps, type RowPart } from "./pressProps";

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

const OPTION_ROLES = { text: "menuitemradio", chip: "menuitemcheckbox" } as const;

/** Accessibility props of an option. ARIA has roles of its own for menu items with a checked state. */
export const getOptionProps = (mode: SelectMode, isSelected: boolean): object =>
  Platform.OS === "web"
    ? { role: OPTION_ROLES[mode], "aria-checked": isSelected }
    : { role: "menuitem", "aria-selected": isSelected };
