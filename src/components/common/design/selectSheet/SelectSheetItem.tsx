import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { getChoiceProps } from "@/components/common/design/select/getChoiceProps";
import type { SelectOption } from "@/components/common/design/select/records";
import { SELECT_SHEET_ITEM_CONFIG } from "./constants";
import { useSelectSheetContext } from "./SelectSheetContext";
import { SelectSheetItemContext } from "./SelectSheetItemContext";

const { gap, minHeight, paddingHorizontal, paddingVertical, disabledOpacity, pressedOpacity } =
  SELECT_SHEET_ITEM_CONFIG;

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap,
    minHeight,
    paddingHorizontal,
    paddingVertical,
  },
  content: { width: "100%", flexDirection: "row", alignItems: "center", gap: 8 },
});

type Props = Pick<SelectOption, "value" | "icon" | "disabled"> & {
  /** Shown in the field once chosen. */
  label?: string;
  /** Runs after the choice has been reported. */
  onPress?: () => void;
  children?: ReactNode;
};

export function SelectSheetItem({ value, label = "", icon, disabled = false, onPress, children }: Props) {
  const select = useSelectSheetContext();
  const isDisabled = disabled || select.disabled;
  const isSelected = select.isSelected(value);
  const option = { value, label, icon, disabled: isDisabled };
  function onSelect() {
    if (isDisabled) return;
    select.selectOption(option);
    onPress?.();
  }
  return (
    <SelectSheetItemContext value={{ option, isSelected, isDisabled, onSelect }}>
      <Pressable
        aria-disabled={isDisabled}
        {...getChoiceProps(select.mode, isSelected)}
        disabled={isDisabled}
        onPress={onSelect}
        style={({ pressed }) => [
          styles.row,
          { opacity: isDisabled ? disabledOpacity : pressed ? pressedOpacity : 1 },
        ]}
      >
        <View style={styles.content}>{children}</View>
      </Pressable>
    </SelectSheetItemContext>
  );
}
SelectSheetItem.displayName = "SelectSheet.Item";
