/*
 * Builds a single checkbox and a group of checkboxes on the same `CheckboxRow`. The single one
 * keeps no state: it reports the wanted value and waits for its owner to pass it back. A group
 * holds the list of selected values, or takes it from its owner, and shares it with its items
 * through context. A pressed item asks the group to toggle its value, and the new list flows back
 * down as `checked`.
 */
import { createContext, type ReactNode, useContext, useState } from "react";
import { StyleSheet, View } from "react-native";
import { CheckboxRow, CheckboxText, type CheckboxVariant, type CheckedValue } from "./CheckboxButton";
import { spacing } from "./tokens/scales";
import { resolveSpacing, type SpacingToken } from "./utils/resolvers";

export { CheckboxButton } from "./CheckboxButton";

export type CheckboxProps = {
  checked?: CheckedValue;
  onCheckedChange?: (checked: boolean) => void;
  label?: string;
  description?: string;
  disabled?: boolean;
  destructive?: boolean;
  variant?: CheckboxVariant;
  /**
   * Falls back to `label`. Give one when only `children` are passed, since nothing is derived from
   * them.
   */
  accessibilityLabel?: string;
  /** Replace label and description. */
  children?: ReactNode;
};

const styles = StyleSheet.create({ shrink: { flexShrink: 1 } });

/** A controlled checkbox row. */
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
  // Without label and description this may be an empty string. The `|| null` below turns it into
  // nothing, because React Native doesn't accept bare strings inside a view.
  const text = (label || description) && (
    <CheckboxText label={label} description={description} destructive={isDestructive} style={styles.shrink} />
  );
  // The press reports `!checked`, and "intermediate" is a non-empty string, so pressing a partly
  // selected checkbox asks for false.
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

export type CheckboxGroupValue = {
  selectedValues: readonly string[];
  onToggle: (value: string) => void;
  disabled: boolean;
  itemVariant: CheckboxVariant;
};

/**
 * Null marks the lack of a group, which lets an item detect that it stands alone.
 */
const CheckboxGroupContext = createContext<CheckboxGroupValue | null>(null);

const useCheckboxGroup = () => useContext(CheckboxGroupContext);

export type CheckboxGroupProps = {
  children?: ReactNode;
  disabled?: boolean;
  /** Lays the items out in a wrapping row. */
  row?: boolean;
  gap?: SpacingToken;
  /** Makes the group controlled. */
  values?: readonly string[];
  /**
   * Read on the first render only; later changes don't alter the selection.
   */
  defaultItems?: readonly string[];
  onChangeItems?: (values: string[]) => void;
  itemVariant?: CheckboxVariant;
};

export function CheckboxGroup({
  children,
  disabled = false,
  row = false,
  gap,
  values,
  defaultItems = [],
  onChangeItems,
  itemVariant = "card",
}: CheckboxGroupProps) {
  const [own, setOwn] = useState(defaultItems);
  // An empty `values` array still counts as controlled, with nothing selected. Only a missing one
  // falls back to the own state.
  const selectedValues = values ?? own;

  // Builds a new array and leaves the old one untouched: with "a" and "b" selected, toggling "b"
  // gives ["a"], and toggling "c" gives ["a", "b", "c"]. The list is thus in the order of
  // selection, not of display.
  const onToggle = (value: string) => {
    const next = selectedValues.includes(value)
      ? selectedValues.filter((each) => each !== value)
      : [...selectedValues, value];
    // A controlled group only reports the change; its look stays the same until the owner passes
    // new `values`.
    if (!values) setOwn(next);
    onChangeItems?.(next);
  };

  return (
    <CheckboxGroupContext value={{ selectedValues, onToggle, disabled, itemVariant }}>
      <View
        style={{
          flexDirection: row ? "row" : "column",
          flexWrap: row ? "wrap" : "nowrap",
          gap: resolveSpacing(gap) ?? spacing[3],
        }}
      >
        {children}
      </View>
    </CheckboxGroupContext>
  );
}

export type CheckboxItemProps = {
  /**
   * `value` identifies the item within its group, so items with equal values would be checked and
   * toggled together.
   */
  item: { value: string; label: string; description?: string; disabled?: boolean };
};

const checkboxItemStyles = StyleSheet.create({ fill: { flexGrow: 1, flexShrink: 1 } });

export function CheckboxItem({ item }: CheckboxItemProps) {
  const group = useCheckboxGroup();
  if (!group) throw new Error("CheckboxItem must be used within a CheckboxGroup");
  return (
    <CheckboxRow
      checked={group.selectedValues.includes(item.value)}
      disabled={group.disabled || item.disabled === true}
      variant={group.itemVariant}
      label={item.label}
      onPress={() => group.onToggle(item.value)}
    >
      <CheckboxText label={item.label} description={item.description} style={checkboxItemStyles.fill} />
    </CheckboxRow>
  );
}

export default Checkbox;
