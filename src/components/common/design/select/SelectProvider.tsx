/*
 * Owns the open state and the anchor rectangle of a select and publishes them together with the
 * selection from useSelection. Opening can be vetoed, closing can't. Choosing an option first
 * updates the selection and then, in text mode, closes the menu.
 */
import { type ReactNode, useState } from "react";
import type { Rect } from "@/components/common/layers/anchor/records";
import type { SelectChoice, SelectOption, SelectSize } from "./records";
import { SelectContext } from "./SelectContext";
import { useSelection } from "./useSelection";

export type SelectProviderProps = SelectChoice & {
  size: SelectSize;
  disabled: boolean;
  error: boolean;
  placeholder: string;
  /** What the choice is for; the field is then called by it and by the choice. */
  accessibilityLabel?: string;
  currentOption?: SelectOption;
  currentOptions?: SelectOption[];
  onOpenChange?: (isOpen: boolean) => void;
  /** Asked before each opening; false keeps the panel closed. */
  onBeforeOpen?: () => boolean;
  children?: ReactNode;
};

export function SelectProvider({ children, onOpenChange, onBeforeOpen, ...props }: SelectProviderProps) {
  const { mode = "text", size, disabled, error, placeholder, accessibilityLabel } = props;
  const [isOpen, setOpen] = useState(false);
  const [anchorLayout, setAnchorLayout] = useState<Rect>();
  // The raw select is held back from the context; consumers get the selectOption below, which also
  // handles closing.
  const { select, ...selection } = useSelection(props);

  function open() {
    // Only a literal false vetoes. A missing callback gives undefined, and the menu opens.
    if (onBeforeOpen?.() === false) return;
    setOpen(true);
    onOpenChange?.(true);
  }
  function close() {
    setOpen(false);
    // Dropping the rectangle keeps a later opening without measurement from using an outdated
    // position.
    setAnchorLayout(undefined);
    onOpenChange?.(false);
  }
  function selectOption(option: SelectOption) {
    select(option);
    // Other modes stay open, so several options can be picked in a row.
    if (mode === "text") close();
  }

  return (
    <SelectContext
      value={{
        mode,
        size,
        disabled,
        error,
        placeholder,
        accessibilityLabel,
        ...selection,
        isOpen,
        open,
        close,
        anchorLayout,
        setAnchorLayout,
        selectOption,
      }}
    >
      {children}
    </SelectContext>
  );
}
