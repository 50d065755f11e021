/*
 * Draws one icon card for an icon gallery, taking tile and caption colours from the frame palette
 * for the given mode.
 */
import { StyleSheet, View } from "react-native";
import { getFrameColors } from "@/components/common/design/examples/frame/getFrameColors";
import type { IconComponent } from "@/components/common/design/icon/IconComponent";
import { ThemedIcon } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";

type Props = { name: string; icon: IconComponent; isDark: boolean; color?: ColorToken; size?: number };

/**
 * The card is 7 wider than its tile, giving captions a little more room; longer names wrap within
 * 71.
 */
const styles = StyleSheet.create({
  card: { width: 71, alignSelf: "flex-start", alignItems: "center", gap: 4 },
  tile: { width: 64, height: 64, alignItems: "center", justifyContent: "center", borderRadius: 10 },
});

/** An icon on a tile above its name, which may break between its words. */
export function IconCard({ name, icon, isDark, color, size = 24 }: Props) {
  // A zero-width space goes between a lowercase letter and the capital after it, so "ArrowLeft"
  // can wrap before "Left" without showing a gap or hyphen.
  const { code, description } = getFrameColors(isDark);
  return (
    <View style={styles.card}>
      <View style={[styles.tile, { backgroundColor: code.background }]}>
        <ThemedIcon icon={icon} size={size} color={color} />
      </View>
      <Typo size="2xs" textAlign="center" style={{ color: description }}>
        {name.replace(/([a-z])([A-Z])/g, "$1\u200B$2")}
      </Typo>
    </View>
  );
}
