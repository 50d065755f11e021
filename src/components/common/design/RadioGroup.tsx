import { Children, type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { RadioGroupContext, type RadioGroupValue } from "./radio/RadioGroupContext";
import { resolveSpacing, type SpacingToken } from "./utils/resolvers";

export { RadioItem } from "./radio/RadioItem";
export { RadioToggle } from "./radio/RadioToggle";

export type RadioGroupProps = {
  /** The choice, when the caller keeps it; null for none yet. */
  value?: string | null;
  defaultItem?: string;
  onChangeItem?: (value: string) => void;
  itemVariant?: RadioGroupValue["itemVariant"];
  variant?: "default" | "error";
  disabled?: boolean;
  /** Side by side, each as wide as the others. */
  row?: boolean;
  gap?: SpacingToken;
  children?: ReactNode;
};

const DEFAULT_GAP = 12;

const styles = StyleSheet.create({ row: { flexDirection: "row", flexWrap: "wrap" }, cell: { flex: 1 } });

export function RadioGroup({
  value,
  defaultItem,
  onChangeItem,
  itemVariant = "card",
  variant = "default",
  disabled = false,
  row = false,
  gap,
  children,
}: RadioGroupProps) {
  const [own, setOwn] = useState(defaultItem);

  const onSelect = (next: string) => {
    if (value === undefined) setOwn(next);
    onChangeItem?.(next);
  };

  return (
    <RadioGroupContext
      value={{ selectedValue: value ?? own, onSelect, disabled, hasError: variant === "error", itemVariant }}
    >
      <View
        accessibilityRole="radiogroup"
        style={[row && styles.row, { gap: resolveSpacing(gap) ?? DEFAULT_GAP }]}
      >
        {row ? Children.map(children, (child) => <View style={styles.cell}>{child}</View>) : children}
      </View>
    </RadioGroupContext>
  );
}

export default RadioGroup;
