import type { ViewProps } from "react-native";

export type RowPart = {
  role?: "button" | "menuitem" | "radio";
  label?: string;
  isChecked?: boolean;
  isDisabled: boolean;
  onPress: () => void;
};

/** Props of the element that represents a pressable row for screen readers. */
export const getPartProps = ({ role, label, isChecked, isDisabled, onPress }: RowPart): ViewProps => ({
  accessible: true,
  accessibilityRole: role,
  accessibilityLabel: label,
  accessibilityState: { checked: isChecked, disabled: isDisabled },
  accessibilityActions: [{ name: "activate" }],
  onAccessibilityAction: () => !isDisabled && onPress(),
});
