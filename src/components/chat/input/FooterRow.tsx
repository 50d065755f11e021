import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    height: 28,
    marginTop: "auto",
    marginBottom: 8,
    paddingHorizontal: 12,
  },
  group: { flexDirection: "row", alignItems: "center", gap: 6 },
});

type Props = { children: ReactNode; actions: ReactNode };

/** Under the text: first what helps to write it, at the end what is done with it. */
export const FooterRow = ({ children, actions }: Props) => (
  <View style={styles.row}>
    <View style={styles.group}>{children}</View>
    <View style={styles.group}>{actions}</View>
  </View>
);
