import { ScrollView, StyleSheet, type ViewStyle } from "react-native";
import type { SheetScrollViewProps } from "./SheetScrollView";

const styles = StyleSheet.create({
  body: { flexGrow: 0, flexShrink: 1, overscrollBehavior: "contain" } as ViewStyle,
});

/** On the web, the sheet observes the touches itself. */
export function SheetScrollView({ style, ...props }: SheetScrollViewProps) {
  return <ScrollView keyboardShouldPersistTaps="handled" {...props} style={[styles.body, style]} />;
}
