import { type ReactNode, type Ref, useImperativeHandle } from "react";
import { View, type ViewStyle } from "react-native";
import { useSpacingStyle } from "@/components/common/design/hooks/useSpacingStyle";
import type { SpacingProps } from "@/components/common/design/utils/resolvers";
import { SELECT_DEFAULTS } from "./constants";
import { useSelectContext } from "./SelectContext";
import { SelectProvider, type SelectProviderProps } from "./SelectProvider";

export type SelectHandle = { open: () => void; close: () => void };

type Defaulted = "size" | "disabled" | "error" | "placeholder";
type DistributiveOmit<Props, Key extends PropertyKey> = Props extends unknown ? Omit<Props, Key> : never;

export type SelectRootProps = DistributiveOmit<SelectProviderProps, Defaulted> &
  Partial<Pick<SelectProviderProps, Defaulted>> &
  SpacingProps & { ref?: Ref<SelectHandle>; width?: number; maxWidth?: number; minWidth?: number };

function SelectRefHandler({ handle, children }: { handle?: Ref<SelectHandle>; children?: ReactNode }) {
  const { open, close } = useSelectContext();
  useImperativeHandle(handle, () => ({ open, close }), [open, close]);
  return children;
}
SelectRefHandler.displayName = "SelectRefHandler";

/** The choice is the caller's; the root holds whether the list is open. */
export function SelectRoot({ ref, width, maxWidth, minWidth, children, ...props }: SelectRootProps) {
  const box: ViewStyle = {};
  if (width !== undefined) box.width = width;
  if (maxWidth !== undefined) box.maxWidth = maxWidth;
  if (minWidth !== undefined) box.minWidth = minWidth;
  const spacing = useSpacingStyle(props);
  const { size, disabled, error, placeholder } = SELECT_DEFAULTS;
  return (
    <View style={[box, spacing]}>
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
