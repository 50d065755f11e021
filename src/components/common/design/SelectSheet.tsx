/*
 * Joins the parts of the sheet select under one `SelectSheet` object and passes on its context
 * hooks and handle type, so callers need a single import path. It holds no state or behaviour of
 * its own.
 */
import { SelectSheetContent } from "./selectSheet/SelectSheetContent";
import {
  SelectSheetItem,
  SelectSheetItemIndicator,
  SelectSheetItemText,
} from "./selectSheet/SelectSheetItem";
import { SelectSheetRoot, SelectSheetTrigger } from "./selectSheet/SelectSheetRoot";

export { useSelectSheetItemContext } from "./selectSheet/SelectSheetItem";
export type { SelectSheetHandle } from "./selectSheet/SelectSheetRoot";
export { useSelectSheetContext } from "./selectSheet/SelectSheetRoot";

/** A select whose options open in a bottom sheet. */
export const SelectSheet = {
  Root: SelectSheetRoot,
  Trigger: SelectSheetTrigger,
  Content: SelectSheetContent,
  Item: SelectSheetItem,
  ItemIndicator: SelectSheetItemIndicator,
  ItemText: SelectSheetItemText,
};

export default SelectSheet;
