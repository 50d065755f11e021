import type { Insets, PressableProps, ViewProps } from "react-native";

type Children = PressableProps["children"];

/** Native pressables support `hitSlop`. */
export const addHitArea = (children: Children, _slop?: Insets | null): Children => children;

export type RoleProps = Pick<PressableProps, "role" | "accessibilityRole"> & {
  "aria-pressed"?: boolean | "mixed";
};

/** React Native has no "pressed" state for buttons, only "selected". */
export const getRoleProps = ({ "aria-pressed": isPressed }: RoleProps): object =>
  isPressed === undefined ? {} : { "aria-selected": isPressed };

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
