/*
 * Holds the state of a select sheet and connects the field, the sheet and the caller.
 * `SelectSheetRoot` fills in defaults and wraps its children in the provider; the field calls
 * `open`, the modal is driven through `sheetRef`, and options report through `selectOption`. Two
 * states are kept apart: `hasOpened` is what the caller was last told, `visualOpen` is whether the
 * sheet still shows. They differ while the sheet is closing.
 */
import {
  createContext,
  type ReactNode,
  type Ref,
  type RefObject,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from "react";
import { type DimensionValue, View } from "react-native";
import { useSpacingStyle } from "@/components/common/design/hooks/useSpacingStyle";
import { SelectField } from "@/components/common/design/select/SelectField";
import {
  type SelectChoice,
  type SelectMode,
  type SelectOption,
  type SelectSize,
  useSelection,
} from "@/components/common/design/select/useSelection";
import type { IconComponent } from "@/components/common/design/ThemedIcon";
import type { SpacingProps } from "@/components/common/design/utils/resolvers";
import type { SheetModalHandle } from "@/components/common/sheets/SheetModal";
import { createContextHook } from "@/lib/createContextHook";
import { SELECT_SHEET_DEFAULTS } from "./constants";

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
  visualOpen: boolean;
  isSelected: (value: string) => boolean;
  selectOption: (option: SelectOption) => void;
  deselectOption: (value: string) => void;
  /** Gets the index of the snap point, -1 after closing. */
  acknowledgeSnapIndex: (index: number) => void;
  /**
   * True when called from the modal's `onDismiss`, false when called for a snap index below zero.
   * The provider treats both alike.
   */
  handleSheetDismissed: (fromDismissEvent: boolean) => void;
  sheetRef: RefObject<SheetModalHandle | null>;
};

/**
 * Exported because the sheet's content provides the same value again inside its modal.
 */
export const SelectSheetContext = createContext<SelectSheetContextValue | null>(null);

export const useSelectSheetContext = createContextHook(
  SelectSheetContext,
  "useSelectSheetContext must be used within a SelectSheet.Root component",
);

type SelectSheetProviderProps = SelectChoice & {
  size: SelectSize;
  disabled: boolean;
  error: boolean;
  placeholder: string;
  /** Names the field; read before the selection. */
  accessibilityLabel?: string;
  currentOption?: SelectOption;
  currentOptions?: SelectOption[];
  /** Makes the sheet controlled. */
  isOpen?: boolean;
  /** Also called when the user closes the sheet. */
  onOpenChange?: (isOpen: boolean) => void;
  /** Returning false keeps the sheet closed. */
  onBeforeOpen?: () => boolean;
  children?: ReactNode;
};

function SelectSheetProvider({
  children,
  isOpen,
  onOpenChange,
  onBeforeOpen,
  ...props
}: SelectSheetProviderProps) {
  const { mode = "text", size, disabled, error, placeholder, accessibilityLabel } = props;
  // `select` is held back from the context; options get `selectOption`, which also closes the
  // sheet in text mode.
  const { select, ...selection } = useSelection(props);
  const sheetRef = useRef<SheetModalHandle>(null);
  // A ref, since it must change at once: a second `open` before the next render would still see an
  // old state value.
  const hasOpened = useRef(false);
  const [visualOpen, setVisualOpen] = useState(false);

  // Lets `onOpenChange` run once per change. After `close`, the modal's own closing events end up
  // here with false again and are dropped.
  function report(next: boolean) {
    if (hasOpened.current === next) return;
    hasOpened.current = next;
    onOpenChange?.(next);
  }
  function open() {
    // Also ends the round trip of a controlled sheet: a press on the field opens it and reports
    // true, the caller sets `isOpen`, the effect calls `open` again, and it stops here without
    // asking `onBeforeOpen` twice.
    if (hasOpened.current) return;
    if (onBeforeOpen?.() === false) {
      // Resets a controlled `isOpen` that was refused.
      if (isOpen) onOpenChange?.(false);
      return;
    }
    sheetRef.current?.present();
    setVisualOpen(true);
    report(true);
  }
  // Leaves `visualOpen` alone; it turns false when the modal says that the sheet has gone. The
  // caller is told immediately.
  function close() {
    sheetRef.current?.dismiss();
    report(false);
  }
  function acknowledgeSnapIndex(index: number) {
    // Index 0 is the lowest stop and still counts as open; -1 does not.
    setVisualOpen(index >= 0);
  }
  // Covers closings that did not start with `close`, which would otherwise leave `hasOpened` true
  // and block the next `open`.
  function handleSheetDismissed() {
    setVisualOpen(false);
    report(false);
  }

  // An effect event sees the latest `open` and `close` without being a dependency, so a mere
  // re-render does not call them again.
  const follow = useEffectEvent((next: boolean) => (next ? open() : close()));
  useEffect(() => {
    // Undefined leaves the sheet to the field and the ref. With `isOpen` true on the first render,
    // this runs after refs are attached, so a sheet mounted along with the root can be presented.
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
          // Several chips can be chosen in one visit, so chip mode leaves the sheet open.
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

export type SelectSheetHandle = { open: () => void; close: () => void };

type Defaulted = "size" | "disabled" | "error" | "placeholder";
/**
 * A plain `Omit` on a union keeps just the shared keys and merges them, which would lose the link
 * between `mode` and the type of `onChange`. The conditional type applies `Omit` to each member
 * separately.
 */
type DistributiveOmit<Props, Key extends PropertyKey> = Props extends unknown ? Omit<Props, Key> : never;

/**
 * The four defaulted props are required by the provider but optional here.
 */
export type SelectSheetRootProps = DistributiveOmit<SelectSheetProviderProps, Defaulted> &
  Partial<Pick<SelectSheetProviderProps, Defaulted>> &
  SpacingProps & {
    ref?: Ref<SelectSheetHandle>;
    width?: DimensionValue;
    maxWidth?: DimensionValue;
    minWidth?: DimensionValue;
  };

/**
 * A component of its own because the context can be read only below the provider, which
 * `SelectSheetRoot` itself renders.
 */
function SelectSheetRefHandler({
  handle,
  children,
}: {
  handle?: Ref<SelectSheetHandle>;
  children?: ReactNode;
}) {
  const { open, close } = useSelectSheetContext();
  // Renewed whenever the functions change, so that the caller's ref does not run those of an older
  // render with outdated props.
  useImperativeHandle(handle, () => ({ open, close }), [open, close]);
  return children;
}
SelectSheetRefHandler.displayName = "SelectSheetRefHandler";

/** The selection is controlled. Without a trigger, `isOpen` opens the sheet. */
export function SelectSheetRoot({
  ref,
  width,
  maxWidth,
  minWidth,
  children,
  ...props
}: SelectSheetRootProps) {
  const spacing = useSpacingStyle(props);
  // `??` replaces undefined but keeps an explicit false or an empty text. The default of `mode` is
  // set in the provider.
  const { size, disabled, error, placeholder } = SELECT_SHEET_DEFAULTS;
  return (
    <View style={[{ width, maxWidth, minWidth }, spacing]}>
      <SelectSheetProvider
        {...props}
        size={props.size ?? size}
        disabled={props.disabled ?? disabled}
        error={props.error ?? error}
        placeholder={props.placeholder ?? placeholder}
      >
        <SelectSheetRefHandler handle={ref}>{children}</SelectSheetRefHandler>
      </SelectSheetProvider>
    </View>
  );
}
SelectSheetRoot.displayName = "SelectSheet.Root";

type Props = { placeholder?: string; trailingIcon?: IconComponent; children?: ReactNode };

/**
 * The context is spread after the props and wins over them. `placeholder` comes later still, so
 * the trigger's own text beats the root's. The field counts as open by `visualOpen`, that is,
 * until the sheet has gone.
 */
export function SelectSheetTrigger({ placeholder, ...props }: Props) {
  const select = useSelectSheetContext();
  return (
    <SelectField
      {...props}
      {...select}
      placeholder={placeholder ?? select.placeholder}
      isOpen={select.visualOpen}
      onPress={select.open}
    />
  );
}
SelectSheetTrigger.displayName = "SelectSheet.Trigger";
