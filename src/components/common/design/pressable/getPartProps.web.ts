import type { RowPart } from "./getPartProps";
import { getRoleProps } from "./getRoleProps.web";

/** Its clicks and keys bubble to the row. */
export const getPartProps = ({ role, label, isChecked, isDisabled }: RowPart): object => ({
  role,
  "aria-label": label,
  "aria-checked": isChecked,
  "aria-disabled": isDisabled || undefined,
  tabIndex: isDisabled ? -1 : 0,
  ...getRoleProps({ role }),
});
