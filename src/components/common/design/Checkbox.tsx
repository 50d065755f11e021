import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { CheckboxRow, type CheckboxVariant } from "./checkbox/CheckboxRow";
import { CheckboxText } from "./checkbox/CheckboxText";
import type { CheckedValue } from "./checkbox/toState";

export { CheckboxButton } from "./checkbox/CheckboxButton";
export { CheckboxGroup } from "./checkbox/CheckboxGroup";
export { CheckboxItem } from "./checkbox/CheckboxItem";

export type CheckboxProps = {
  checked?: CheckedValue;
  onCheckedChange?: (checked: boolean) => void;
  label?: string;
  description?: string;
  disabled?: boolean;
  destructive?: boolean;
  variant?: CheckboxVariant;
  accessibilityLabel?: string;
  /** Stand in place of label and description. */
  children?: ReactNode;
};

const styles = StyleSheet.create({ shrink: { flexShrink: 1 } });

/** A row with a box; the caller keeps its state. */
export function Checkbox({
  checked = false,
  onCheckedChange,
  label,
  description,
  disabled = false,
  destructive,
  variant = "plain",
  accessibilityLabel = label,
  children,
}: CheckboxProps) {
  const isDestructive = destructive === true;
  const text = (label || description) && (
    <CheckboxText label={label} description={description} destructive={isDestructive} style={styles.shrink} />
  );
  return (
    <CheckboxRow
      checked={checked}
      disabled={disabled}
      variant={variant}
      destructive={isDestructive}
      label={accessibilityLabel}
      onPress={() => onCheckedChange?.(!checked)}
    >
      {children ? <View style={styles.shrink}>{children}</View> : text || null}
    </CheckboxRow>
  );
}

export default Checkbox;
