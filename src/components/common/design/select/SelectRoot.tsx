/*
 * Sets up a whole select: it fills in defaults, wraps the parts in a sized and spaced view, and
 * provides the context they share. SelectProvider owns the open state and the anchor, useSelection
 * supplies the selection, and a ref gives outside code open and close. Trigger and menu meet only
 * through the context, so both have to be rendered below the root.
 */
import { createContext, type ReactNode, type Ref, useContext, useImperativeHandle, useState } from "react";
import { View } from "react-native";
import { useSpacingStyle } from "@/components/common/design/hooks/useSpacingStyle";
import type { SpacingProps } from "@/components/common/design/utils/resolvers";
import type { Rect } from "@/components/common/layers/anchor/placement";
import { createContextHook } from "@/lib/createContextHook";
import { SELECT_DEFAULTS } from "./constants";
import {
  type SelectChoice,
  type SelectMode,
  type SelectOption,
  type SelectSize,
  useSelection,
} from "./useSelection";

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
   * Stored by the trigger before it opens the menu and cleared on closing. Opening through the ref
   * skips that measurement, so it is undefined then.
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

export const useSelectContextSafe = () => useContext(SelectContext);

type SelectProviderProps = SelectChoice & {
  size: SelectSize;
  disabled: boolean;
  error: boolean;
  placeholder: string;
  /** Names the field; read before the selection. */
  accessibilityLabel?: string;
  currentOption?: SelectOption;
  currentOptions?: SelectOption[];
  onOpenChange?: (isOpen: boolean) => void;
  /** Returning false keeps the panel closed. */
  onBeforeOpen?: () => boolean;
  children?: ReactNode;
};

function SelectProvider({ children, onOpenChange, onBeforeOpen, ...props }: SelectProviderProps) {
  const { mode = "text", size, disabled, error, placeholder, accessibilityLabel } = props;
  const [isOpen, setOpen] = useState(false);
  const [anchorLayout, setAnchorLayout] = useState<Rect>();
  // Takes select out of the result so that the context exposes only the wrapped version. The rest
  // is spread into the context value ahead of the open state and its functions, which would win
  // over equal names.
  const { select, ...selection } = useSelection(props);

  function open() {
    // Runs before any state changes, so a vetoed opening also sends no onOpenChange.
    if (onBeforeOpen?.() === false) return;
    setOpen(true);
    onOpenChange?.(true);
  }
  // Reports false on each call, even if the menu was closed already, so listeners should tolerate
  // repeats.
  function close() {
    setOpen(false);
    setAnchorLayout(undefined);
    onOpenChange?.(false);
  }
  function selectOption(option: SelectOption) {
    select(option);
    // Choosing the option that is already selected closes the menu as well, since the check looks
    // at the mode alone.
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

export type SelectHandle = { open: () => void; close: () => void };

type Defaulted = "size" | "disabled" | "error" | "placeholder";
/**
 * Plain Omit on a union keeps only the keys its members share. The conditional type is applied to
 * each member separately, so A | B becomes Omit<A, Key> | Omit<B, Key> and each variant keeps its
 * own props.
 */
type DistributiveOmit<Props, Key extends PropertyKey> = Props extends unknown ? Omit<Props, Key> : never;

/**
 * The four props with defaults are required by the provider, so they are removed here and added
 * back as optional.
 */
export type SelectRootProps = DistributiveOmit<SelectProviderProps, Defaulted> &
  Partial<Pick<SelectProviderProps, Defaulted>> &
  SpacingProps & { ref?: Ref<SelectHandle>; width?: number; maxWidth?: number; minWidth?: number };

/**
 * Has to be a component of its own below the provider, because SelectRoot itself renders the
 * provider and can't read its context. The handle is rebuilt when open or close change, so calls
 * through the ref use the current functions.
 */
function SelectRefHandler({ handle, children }: { handle?: Ref<SelectHandle>; children?: ReactNode }) {
  const { open, close } = useSelectContext();
  useImperativeHandle(handle, () => ({ open, close }), [open, close]);
  return children;
}
SelectRefHandler.displayName = "SelectRefHandler";

/** The selection is controlled; the open state is held here unless `isOpen` is given. */
export function SelectRoot({ ref, width, maxWidth, minWidth, children, ...props }: SelectRootProps) {
  const spacing = useSpacingStyle(props);
  const { size, disabled, error, placeholder } = SELECT_DEFAULTS;
  // The sizes apply to the wrapper, not the menu. Defaults come after the spread and use ??, so an
  // explicit undefined gets the default while false or an empty placeholder is kept.
  return (
    <View style={[{ width, maxWidth, minWidth }, spacing]}>
      <SelectProvider
        {...props}
        size={props.size ?? size}
        disabled={props.disabled ?? disabled}
        error={props.error ?? error}
        placeholder={props.placeholder ?? placeholder}
      >
        <SelectRefHandler handle={ref}>{children}</SelectRefHandler>
      </SelectProvider>
    </View>
  );
}
SelectRoot.displayName = "Select.Root";
