/*
 * Carries the state of one menu row to the parts inside it, so that they need no props for it.
 */
import { createContext, useContext } from "react";
import { createContextHook } from "@/lib/createContextHook";
import type { SelectOption } from "./records";

type SelectItemContextValue = {
  isDisabled: boolean;
  isSelected: boolean;
  /**
   * Takes no arguments: the row's option is already bound in it.
   */
  onSelect: () => void;
  option: SelectOption;
};

export const SelectItemContext = createContext<SelectItemContextValue | null>(null);

export const useSelectItemContext = createContextHook(
  SelectItemContext,
  "useSelectItemContext must be used within a Select.Item component",
);

/**
 * Returns null instead of a row's state when no row surrounds the caller.
 */
export const useSelectItemContextSafe = () => useContext(SelectItemContext);
