/*
 * Draws a menu row with a label, optional icons on both sides and a custom element at the end.
 * Nothing here closes the menu; a press just calls `onPress`.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { Pressable } from "./Pressable";
import { getRowProps } from "./pressable/rowProps";
import { type IconComponent, ThemedIcon } from "./ThemedIcon";
import { Typo } from "./Typo";
import type { ColorToken } from "./tokens/colors";
import { View } from "./View";

export type MenuItemProps = {
  label?: string;
  labelColor?: ColorToken;
  leftIcon?: IconComponent;
  leftIconColor?: ColorToken;
  rightIcon?: IconComponent;
  rightIconColor?: ColorToken;
  /**
   * Sits outside the labelled part, so that its own controls stay separate from the row's.
   */
  rightElement?: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({ disabled: { opacity: 0.5 } });

export function MenuItem({
  label,
  labelColor = "primary",
  leftIcon,
  leftIconColor = "lineGray2",
  rightIcon,
  rightIconColor = "lineGray2",
  rightElement,
  onPress,
  disabled = false,
  style,
}: MenuItemProps) {
  // Drops the press event, so `onPress` gets no arguments.
  const press = () => onPress?.();
  // A `rightElement` may hold buttons of its own, so the helper is told about it and returns props
  // for two places: the whole row and the part before that element.
  const { row, part } = getRowProps({
    hasButtons: Boolean(rightElement),
    role: "menuitem",
    isDisabled: disabled,
    onPress: press,
  });
  return (
    <Pressable {...row} disabled={disabled} onPress={press} style={[disabled && styles.disabled, style]}>
      <View row items="center" gap="spacing-2" p="spacing-2">
        <View {...part} row items="center" gap="spacing-2" flex={1}>
          {leftIcon && <ThemedIcon icon={leftIcon} size={24} color={leftIconColor} />}
          <Typo size="sm" fontColor={labelColor} flex={1}>
            {label}
          </Typo>
          {rightIcon && <ThemedIcon icon={rightIcon} size={16} color={rightIconColor} />}
        </View>
        {rightElement}
      </View>
    </Pressable>
  );
}
