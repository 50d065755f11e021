/*
 * Lays out a bar with a large title at the start and a slot at the end. The left slot appears only
 * when the title is null or undefined; an empty string still takes its place.
 */
import { StyleSheet } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { View } from "@/components/common/design/View";
import type { HeaderProps } from "./props";

const styles = StyleSheet.create({ bar: { height: 56 }, title: { flexShrink: 1 } });

/** For a first-level screen. */
export function TitleHeader({ title, leftSlot, rightSlot }: HeaderProps) {
  return (
    <View row items="center" justify="between" bg="background" ph="spacing-4" style={styles.bar}>
      {title == null ? (
        leftSlot
      ) : (
        <Typo accessibilityRole="header" size="xl" weight="semibold" leading="none" style={styles.title}>
          {title}
        </Typo>
      )}
      {rightSlot}
    </View>
  );
}
