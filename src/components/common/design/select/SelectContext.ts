/*
 * Holds the context through which the parts of a select share selection, look and open state. The
 * default is null, so a missing provider can be told from a real value.
 */
import { createContext, useContext } from "react";
import type { Rect } from "@/components/common/layers/anchor/records";
import { createContextHook } from "@/lib/createContextHook";
import type { SelectMode, SelectOption, SelectSize } from "./records";

export type SelectContextValue = {
  mode: SelectMode;
  currentOption?: SelectOption;
  currentOptions: SelectOption[];
  size: SelectSize;
  disabled: boolean;
  error: boolean;
  placeholder: string;
  accessibilityLabel?: string;
  isOpen: boolean;
  open: () => void;
  close: () => void;
  /**
   * The field's rectangle, which the menu is placed against; undefined until one has been
   * measured.
   */
  anchorLayout?: Rect;
  setAnchorLayout: (rect: Rect | undefined) => void;
  isSelected: (value: string) => boolean;
  selectOption: (option: SelectOption) => void;
  deselectOption: (value: string) => void;
};

export const SelectContext = createContext<SelectContextValue | null>(null);

export const useSelectContext = createContextHook(
  SelectContext,
  "useSelectContext must be used within a Select.Root component",
);

/**
 * For components that may also stand outside a select: they get null there and must handle it.
 */
export const useSelectContextSafe = () => useContext(SelectContext);
