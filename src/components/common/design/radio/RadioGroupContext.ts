/*
 * Shares a radio group's selection, state and look with its items, which hold no selection of
 * their own and report a choice through onSelect.
 */
import { createContext } from "react";
import { createContextHook } from "@/lib/createContextHook";

export type RadioGroupValue = {
  selectedValue?: string;
  onSelect: (value: string) => void;
  disabled: boolean;
  hasError: boolean;
  itemVariant: "card" | "plain";
};

export const RadioGroupContext = createContext<RadioGroupValue | null>(null);

export const useRadioGroup = createContextHook(
  RadioGroupContext,
  "RadioItem must be used within a RadioGroup",
);
