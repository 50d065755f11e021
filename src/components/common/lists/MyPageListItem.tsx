/*
 * Draws one menu row, with the title and its left extras at one end and the right extras at the
 * other.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";

type Props = {
  title: string;
  /**
   * Without it the row is disabled and works as plain information.
   */
  onPress?: () => void;
  leftElement?: ReactNode;
  leftIcon?: ReactNode;
  rightElement?: ReactNode;
  rightIcon?: ReactNode;
};

/**
 * Both groups may shrink, and so may the title, so a long title gives way instead of pushing the
 * right side out of the row.
 */
const styles = StyleSheet.create({
  row: { height: 40, flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
  group: { flexDirection: "row", alignItems: "center", gap: 8, flexShrink: 1 },
});

export const MyPageListItem = ({ title, onPress, leftElement, leftIcon, rightElement, rightIcon }: Props) => (
  <Pressable
    pressedEffect
    accessibilityRole="button"
    disabled={!onPress}
    onPress={onPress}
    style={styles.row}
  >
    <View style={styles.group}>
      {leftElement}
      {leftIcon}
      <Typo size="sm" weight="medium" fontColor="primary" style={{ flexShrink: 1 }}>
        {title}
      </Typo>
    </View>
    <View style={styles.group}>
      {rightElement}
      {rightIcon}
    </View>
  </Pressable>
);
