import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from "react";
import type { SelectChoice, SelectOption, SelectSize } from "@/components/common/design/select/records";
import { useSelection } from "@/components/common/design/select/useSelection";
import type { SheetModalHandle } from "@/components/common/sheets/SheetModal";
import { SelectSheetContext } from "./SelectSheetContext";

export type SelectSheetProviderProps = SelectChoice & {
  size: SelectSize;
  disabled: boolean;
  error: boolean;
  placeholder: string;
  /** What the choice is for; the field is then called by it and by the choice. */
  accessibilityLabel?: string;
  currentOption?: SelectOption;
  currentOptions?: SelectOption[];
  /** Given, the sheet follows it. */
  isOpen?: boolean;
  /** Told of each change, also when the person closes the sheet. */
  onOpenChange?: (isOpen: boolean) => void;
  /** Asked before each opening; false keeps the sheet closed. */
  onBeforeOpen?: () => boolean;
  children?: ReactNode;
};

export function SelectSheetProvider({
  children,
  isOpen,
  onOpenChange,
  onBeforeOpen,
  ...props
}: SelectSheetProviderProps) {
  const { mode = "text", size, disabled, error, placeholder, accessibilityLabel } = props;
  const { select, ...selection } = useSelection(props);
  const sheetRef = useRef<SheetModalHandle>(null);
  const hasOpened = useRef(false);
  const [visualOpen, setVisualOpen] = useState(false);

  function report(next: boolean) {
    if (hasOpened.current === next) return;
    hasOpened.current = next;
    onOpenChange?.(next);
  }
  function open() {
    if (hasOpened.current) return;
    if (onBeforeOpen?.() === false) {
      // A caller that has opened it already must learn that it stayed closed.
      if (isOpen) onOpenChange?.(false);
      return;
    }
    sheetRef.current?.present();
    setVisualOpen(true);
    report(true);
  }
  function close() {
    sheetRef.current?.dismiss();
    report(false);
  }
  function acknowledgeSnapIndex(index: number) {
    setVisualOpen(index >= 0);
  }
  function handleSheetDismissed() {
    setVisualOpen(false);
    report(false);
  }

  const follow = useEffectEvent((next: boolean) => (next ? open() : close()));
  useEffect(() => {
    if (isOpen !== undefined) follow(isOpen);
  }, [isOpen]);

  return (
    <SelectSheetContext
      value={{
        mode,
        size,
        disabled,
        error,
        placeholder,
        accessibilityLabel,
        ...selection,
        open,
        close,
        visualOpen,
        selectOption(option) {
          select(option);
          if (mode === "text") close();
        },
        acknowledgeSnapIndex,
        handleSheetDismissed,
        sheetRef,
      }}
    >
      {children}
    </SelectSheetContext>
  );
}
