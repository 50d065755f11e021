/*
 * Defines what an option's row shares with the parts inside it: its option, its state and the call
 * that chooses it. The context is null outside a row.
 */
import { createContext } from "react";
import type { SelectOption } from "@/components/common/design/select/records";
import { createContextHook } from "@/lib/createContextHook";

export type SelectSheetItemContextValue = {
  option: SelectOption;
  isSelected: boolean;
  isDisabled: boolean;
  onSelect: () => void;
};

export const SelectSheetItemContext = createContext<SelectSheetItemContextValue | null>(null);

export const useSelectSheetItemContext = createContextHook(
  SelectSheetItemContext,
  "useSelectSheetItemContext must be used within a SelectSheet.Item component",
);
