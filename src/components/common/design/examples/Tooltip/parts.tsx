/*
 * Provides stateless pieces for tooltip examples: a themed target, a small badge and a button.
 * They take what they show through props, and the button hands its press back to the caller.
 */
import { Pressable, StyleSheet, Text, View } from "react-native";

const styles = StyleSheet.create({
  target: { borderRadius: 6, paddingHorizontal: 16, paddingVertical: 8 },
  badge: {
    minWidth: 20,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 6,
    paddingHorizontal: 4,
    paddingVertical: 2,
    backgroundColor: "rgba(0, 0, 0, 0.2)",
  },
  badgeText: { fontSize: 10, fontWeight: "500", color: "#0A0A0A" },
  visibleToggleButton: {
    alignSelf: "flex-start",
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderRadius: 8,
    backgroundColor: "#3D9EFF",
  },
  visibleToggleText: { color: "#FFFFFF", fontSize: 14, fontWeight: "600" },
});

/** What a tooltip points at. */
export const TargetButton = ({ isDark }: { isDark: boolean }) => (
  <View style={[styles.target, { backgroundColor: isDark ? "#27272A" : "#E5E5E5" }]}>
    <Text style={{ fontWeight: "500", color: isDark ? "#FAFAFA" : "#171717" }}>Target</Text>
  </View>
);

/**
 * The badge is at least 20 wide including its 4 of padding on each side, so text up to 12 wide
 * leaves the size alone and longer text widens it. The translucent fill lets the bubble's colour
 * through.
 */
export const CustomBadge = ({ text }: { text: string }) => (
  <View style={styles.badge}>
    <Text style={styles.badgeText}>{text}</Text>
  </View>
);

export const VisibleToggleButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable accessibilityRole="button" onPress={onPress} style={styles.visibleToggleButton}>
    <Text style={styles.visibleToggleText}>{label}</Text>
  </Pressable>
);
