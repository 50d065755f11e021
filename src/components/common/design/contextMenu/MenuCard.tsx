/*
 * Frames a menu's rows in a bordered card and limits the height of the scrolled part, not of the
 * card itself.
 */
import { ScrollView, StyleSheet } from "react-native";
import { View, type ViewProps } from "@/components/common/design/View";
import { CONTEXT_MENU_CONTENT_CONFIG } from "./constants";

const { background, borderColor, maxHeight, rounded, shadow } = CONTEXT_MENU_CONTENT_CONFIG;
/**
 * Taken off the height limit for the scrolled rows: 300 - 8 = 292.
 */
const EDGES = 8;
const styles = StyleSheet.create({
  card: { flexShrink: 1 },
  rows: { maxHeight: maxHeight - EDGES },
});

/** A small menu's card; more rows than fit scroll. */
export function MenuCard({ children, style, ...props }: ViewProps) {
  // The configured shadow applies only without a `shadow` prop; `style` comes last and wins over
  // both.
  return (
    <View
      bg={background}
      border
      borderColor={borderColor}
      rounded={rounded}
      {...props}
      style={[styles.card, !props.shadow && shadow, style]}
    >
      <ScrollView
        style={styles.rows}
        showsVerticalScrollIndicator={false}
        bounces={false}
        overScrollMode="never"
        keyboardShouldPersistTaps="always"
      >
        {children}
      </ScrollView>
    </View>
  );
}
