/*
 * Renders one checkbox of a group, taking its checked state and look from the context and
 * reporting a press by its value, so two items with equal values would switch together.
 */
import { StyleSheet } from "react-native";
import { useCheckboxGroup } from "./CheckboxGroupContext";
import { CheckboxRow } from "./CheckboxRow";
import { CheckboxText } from "./CheckboxText";

export type CheckboxItemProps = {
  item: { value: string; label: string; description?: string; disabled?: boolean };
};

const styles = StyleSheet.create({ fill: { flexGrow: 1, flexShrink: 1 } });

export function CheckboxItem({ item }: CheckboxItemProps) {
  const group = useCheckboxGroup();
  // Without a group there is neither a selection to read nor a toggle to call.
  if (!group) throw new Error("CheckboxItem must be used within a CheckboxGroup");
  return (
    <CheckboxRow
      checked={group.selectedValues.includes(item.value)}
      disabled={group.disabled || item.disabled === true}
      variant={group.itemVariant}
      label={item.label}
      onPress={() => group.onToggle(item.value)}
    >
      <CheckboxText label={item.label} description={item.description} style={styles.fill} />
    </CheckboxRow>
  );
}
