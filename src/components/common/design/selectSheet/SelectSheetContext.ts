/*
 * Defines what a select sheet's provider shares with its field, its content and its options: the
 * selection, the look of the field, and the calls that open and close the sheet.
 */
import { createContext, type RefObject } from "react";
import type { SelectMode, SelectOption, SelectSize } from "@/components/common/design/select/records";
import type { SheetModalHandle } from "@/components/common/sheets/SheetModal";
import { createContextHook } from "@/lib/createContextHook";

export type SelectSheetContextValue = {
  mode: SelectMode;
  currentOption?: SelectOption;
  currentOptions: SelectOption[];
  size: SelectSize;
  disabled: boolean;
  error: boolean;
  placeholder: string;
  accessibilityLabel?: string;
  open: () => void;
  close: () => void;
  /** The sheet is on the screen. */
  visualOpen: boolean;
  isSelected: (value: string) => boolean;
  selectOption: (option: SelectOption) => void;
  deselectOption: (value: string) => void;
  /** The stop at which the sheet has come to rest; -1 when it is gone. */
  acknowledgeSnapIndex: (index: number) => void;
  /**
   * The argument tells the source: true for the modal's `onDismiss`, false for a snap index below
   * zero.
   */
  handleSheetDismissed: (fromDismissEvent: boolean) => void;
  sheetRef: RefObject<SheetModalHandle | null>;
};

/**
 * Null means that no provider is above. This is a different context object from the one created in
 * `SelectSheetRoot.tsx`, so a provider of one is not seen by the hook of the other.
 */
export const SelectSheetContext = createContext<SelectSheetContextValue | null>(null);

export const useSelectSheetContext = createContextHook(
  SelectSheetContext,
  "useSelectSheetContext must be used within a SelectSheet.Root component",
);
