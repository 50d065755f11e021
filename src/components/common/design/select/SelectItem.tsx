import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { SELECT_MENU_ITEM_CONFIG } from "./constants";
import { getChoiceProps } from "./getChoiceProps";
import type { SelectOption } from "./records";
import { useSelectContext } from "./SelectContext";
import { SelectItemContext } from "./SelectItemContext";

const { background, hoverBackground, gap, height, paddingHorizontal, paddingVertical } =
  SELECT_MENU_ITEM_CONFIG;
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    borderRadius: 4,
    gap,
    minHeight: height,
    paddingHorizontal,
    paddingVertical,
  },
  content: { flex: 1, flexDirection: "row", alignItems: "center", gap: 8 },
});

type Props = SelectOption & { children?: ReactNode; onPress?: () => void };

export function SelectItem({ value, label, icon, disabled = false, children, onPress }: Props) {
  const { mode, isSelected, selectOption } = useSelectContext();
  const { colors } = useColors();
  const option = { value, label, icon, disabled };
  const isChosen = isSelected(value);
  function onSelect() {
    if (disabled) return;
    selectOption(option);
    onPress?.();
  }
  return (
    <SelectItemContext value={{ isDisabled: disabled, isSelected: isChosen, onSelect, option }}>
      <Pressable
        aria-disabled={disabled}
        {...getChoiceProps(mode, isChosen)}
        disabled={disabled}
        onPress={onSelect}
        style={({ pressed }) => [
          styles.row,
          { backgroundColor: colors[pressed && !disabled ? hoverBackground : background] },
        ]}
      >
        <View style={styles.content}>{children}</View>
      </Pressable>
    </SelectItemContext>
  );
}
SelectItem.displayName = "Select.Item";
