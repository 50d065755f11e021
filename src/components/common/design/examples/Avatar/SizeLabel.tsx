/*
 * Draws a small bordered chip around a text label, taking its colours from getFrameColors for the
 * current mode. The chip hugs its text instead of stretching across the parent, because alignSelf
 * overrides the parent's stretch alignment.
 */
import { StyleSheet, View } from "react-native";
import { getFrameColors } from "@/components/common/design/examples/frame/getFrameColors";
import { Typo } from "@/components/common/design/Typo";

const styles = StyleSheet.create({
  chip: {
    alignSelf: "flex-start",
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    borderWidth: StyleSheet.hairlineWidth,
  },
});

export function SizeLabel({ label, isDark }: { label: string; isDark: boolean }) {
  const { code, description } = getFrameColors(isDark);
  return (
    <View style={[styles.chip, { backgroundColor: code.background, borderColor: code.border }]}>
      <Typo size="2xs" weight="medium" style={{ color: description }}>
        {label}
      </Typo>
    </View>
  );
}
