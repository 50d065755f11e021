import { SelectContent } from "./select/SelectContent";
import { SelectItem } from "./select/SelectItem";
import { SelectItemIcon } from "./select/SelectItemIcon";
import { SelectItemIndicator } from "./select/SelectItemIndicator";
import { SelectItemText } from "./select/SelectItemText";
import { SelectRoot } from "./select/SelectRoot";
import { SelectTrigger } from "./select/SelectTrigger";

export type { SelectOption } from "./select/records";
export { useSelectContext, useSelectContextSafe } from "./select/SelectContext";
export { useSelectItemContext, useSelectItemContextSafe } from "./select/SelectItemContext";
export type { SelectHandle } from "./select/SelectRoot";

/** A field that opens a list of options against itself. */
export const Select = {
  Root: SelectRoot,
  Trigger: SelectTrigger,
  Content: SelectContent,
  Item: SelectItem,
  ItemIcon: SelectItemIcon,
  ItemIndicator: SelectItemIndicator,
  ItemText: SelectItemText,
};

export default Select;
