import type { RowPart } from "./getPartProps";
import { getRoleProps } from "./getRoleProps.web";

/** Its keys and clicks reach the row around it. */
export const getPartProps = ({ role, label, isChecked, isDisabled }: RowPart): object => ({
  role,
  "aria-label": label,
  "aria-checked": isChecked,
  "aria-disabled": isDisabled || undefined,
  tabIndex: isDisabled ? -1 : 0,
  ...getRoleProps({ role }),
});
