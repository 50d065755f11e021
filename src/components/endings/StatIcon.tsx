import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { TintedImage } from "@/platform/TintedImage";

const DEFAULT_COLOR = "#C7C5BD";

/** Returns grey for colours that aren't #RRGGBB, since callers append an alpha value. */
export const getStatColor = (color?: string): string =>
  color && /^#[\da-f]{6}$/i.test(color) ? color : DEFAULT_COLOR;

type Props = { iconUrl: string; color?: string; containerSize?: number; iconSize?: number };

const styles = StyleSheet.create({
  box: {
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    borderWidth: 1,
    borderRadius: 4,
    backgroundColor: "#000000",
  },
});

/** The icon of a story parameter. Invisible until loaded. */
export function StatIcon({ iconUrl, color, containerSize = 18, iconSize = 10 }: Props) {
  const [loadedUrl, setLoadedUrl] = useState<string>();
  const tint = getStatColor(color);
  const box = { width: containerSize, height: containerSize, borderColor: tint };
  return (
    <View style={[styles.box, box, loadedUrl !== iconUrl && { opacity: 0 }]}>
      <TintedImage uri={iconUrl} size={iconSize} color={tint} onLoad={() => setLoadedUrl(iconUrl)} />
    </View>
  );
}
