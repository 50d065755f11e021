/*
 * Carries a group's selection, toggle function, disabled flag and item look down to its items; the
 * value is null outside a group.
 */
import { createContext, useContext } from "react";
import type { CheckboxVariant } from "./CheckboxRow";

export type CheckboxGroupValue = {
  selectedValues: readonly string[];
  onToggle: (value: string) => void;
  disabled: boolean;
  itemVariant: CheckboxVariant;
};

export const CheckboxGroupContext = createContext<CheckboxGroupValue | null>(null);

export const useCheckboxGroup = () => useContext(CheckboxGroupContext);
