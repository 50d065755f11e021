import { SelectSheetContent } from "./selectSheet/SelectSheetContent";
import { SelectSheetItem } from "./selectSheet/SelectSheetItem";
import { SelectSheetItemIndicator } from "./selectSheet/SelectSheetItemIndicator";
import { SelectSheetItemText } from "./selectSheet/SelectSheetItemText";
import { SelectSheetRoot } from "./selectSheet/SelectSheetRoot";
import { SelectSheetTrigger } from "./selectSheet/SelectSheetTrigger";

export { useSelectSheetContext } from "./selectSheet/SelectSheetContext";
export { useSelectSheetItemContext } from "./selectSheet/SelectSheetItemContext";
export type { SelectSheetHandle } from "./selectSheet/SelectSheetRoot";

/** A field whose options open in a sheet. */
export const SelectSheet = {
  Root: SelectSheetRoot,
  Trigger: SelectSheetTrigger,
  Content: SelectSheetContent,
  Item: SelectSheetItem,
  ItemIndicator: SelectSheetItemIndicator,
  ItemText: SelectSheetItemText,
};

export default SelectSheet;
