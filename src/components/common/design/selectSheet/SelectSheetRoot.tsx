import { type ReactNode, type Ref, useImperativeHandle } from "react";
import { type DimensionValue, View, type ViewStyle } from "react-native";
import { useSpacingStyle } from "@/components/common/design/hooks/useSpacingStyle";
import type { SpacingProps } from "@/components/common/design/utils/resolvers";
import { SELECT_SHEET_DEFAULTS } from "./constants";
import { useSelectSheetContext } from "./SelectSheetContext";
import { SelectSheetProvider, type SelectSheetProviderProps } from "./SelectSheetProvider";

export type SelectSheetHandle = { open: () => void; close: () => void };

type Defaulted = "size" | "disabled" | "error" | "placeholder";
type DistributiveOmit<Props, Key extends PropertyKey> = Props extends unknown ? Omit<Props, Key> : never;

export type SelectSheetRootProps = DistributiveOmit<SelectSheetProviderProps, Defaulted> &
  Partial<Pick<SelectSheetProviderProps, Defaulted>> &
  SpacingProps & {
    ref?: Ref<SelectSheetHandle>;
    width?: DimensionValue;
    maxWidth?: DimensionValue;
    minWidth?: DimensionValue;
  };

function SelectSheetRefHandler({
  handle,
  children,
}: {
  handle?: Ref<SelectSheetHandle>;
  children?: ReactNode;
}) {
  const { open, close } = useSelectSheetContext();
  useImperativeHandle(handle, () => ({ open, close }), [open, close]);
  return children;
}
SelectSheetRefHandler.displayName = "SelectSheetRefHandler";

/** The choice is the caller's. Without a trigger it is an option or action sheet, opened by `isOpen`. */
export function SelectSheetRoot({
  ref,
  width,
  maxWidth,
  minWidth,
  children,
  ...props
}: SelectSheetRootProps) {
  const box: ViewStyle = {};
  if (width !== undefined) box.width = width;
  if (maxWidth !== undefined) box.maxWidth = maxWidth;
  if (minWidth !== undefined) box.minWidth = minWidth;
  const spacing = useSpacingStyle(props);
  const { size, disabled, error, placeholder } = SELECT_SHEET_DEFAULTS;
  return (
    <View style={[box, spacing]}>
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
