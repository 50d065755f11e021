import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

type Props = { children?: ReactNode; topInset?: number; bottomInset?: number };

const styles = StyleSheet.create({
  box: {
    position: "absolute",
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: "center",
    justifyContent: "center",
  },
});

export function FullScreenLayout({ children, topInset = 0, bottomInset = 0 }: Props) {
  return <View style={[styles.box, { paddingTop: topInset, paddingBottom: bottomInset }]}>{children}</View>;
}
