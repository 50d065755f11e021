import { StyleSheet, View } from "react-native";
import { layout } from "@/components/common/layouts/layout";
import { LockBadge } from "./LockBadge";

const styles = StyleSheet.create({
  cover: { alignItems: "center", justifyContent: "center", pointerEvents: "none" },
});

/** Covers what isn't collected yet; touches pass through. */
export const OverlayWithLockIcon = () => (
  <View style={[layout.absoluteFill, styles.cover]}>
    <LockBadge />
  </View>
);
