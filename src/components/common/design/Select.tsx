/*
 * Gathers the parts of the select, which live in their own modules, under one `Select` object, so
 * a caller writes `Select.Root` or `Select.Item`. The context hooks and types are passed on here
 * too.
 */
import { SelectContent, SelectTrigger } from "./select/SelectContent";
import { SelectItem, SelectItemIcon, SelectItemIndicator, SelectItemText } from "./select/SelectItem";
import { SelectRoot } from "./select/SelectRoot";

export { useSelectItemContext, useSelectItemContextSafe } from "./select/SelectItem";
export type { SelectHandle } from "./select/SelectRoot";
export { useSelectContext, useSelectContextSafe } from "./select/SelectRoot";
export type { SelectOption } from "./select/useSelection";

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
