import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    gap: 12,
    marginTop: 8,
    marginBottom: 16,
  },
});

/** Examples side by side, on as many lines as they need. */
export const ExampleRow = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>{children}</View>
);
