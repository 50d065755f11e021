import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import type { IconComponent } from "./icon/IconComponent";
import { Pressable } from "./Pressable";
import { ThemedIcon } from "./ThemedIcon";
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
  rightElement?: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({ disabled: { opacity: 0.5 } });

/** A row of a menu list. */
export const MenuItem = ({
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
}: MenuItemProps) => (
  <Pressable
    accessibilityRole="menuitem"
    disabled={disabled}
    onPress={() => onPress?.()}
    style={[disabled && styles.disabled, style]}
  >
    <View row items="center" gap="spacing-2" p="spacing-2">
      {leftIcon && <ThemedIcon icon={leftIcon} size={24} color={leftIconColor} />}
      <Typo size="sm" fontColor={labelColor} flex={1}>
        {label}
      </Typo>
      {rightIcon && <ThemedIcon icon={rightIcon} size={16} color={rightIconColor} />}
      {rightElement}
    </View>
  </Pressable>
);
