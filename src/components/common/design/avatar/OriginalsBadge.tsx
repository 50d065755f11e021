/*
 * Lays a dark mark with an image over the top left corner of an avatar, or renders nothing when
 * the shape is a circle or the size has no entry.
 */
import { Image } from "expo-image";
import { StyleSheet, View } from "react-native";
import { ORIGINALS_BADGE_IMAGE_URL } from "@/services/links/images";
import type { AvatarShape, AvatarSize } from "./getAvatarBox";

const SIZES: Partial<Record<string, { width: number; height: number; radius: number }>> = {
  "4xl": { width: 48, height: 18, radius: 4.42 },
  "6xl": { width: 62, height: 23, radius: 4.423 },
  "99xl": { width: 84.474, height: 32, radius: 5.926 },
};

const styles = StyleSheet.create({
  box: {
    position: "absolute",
    top: -1,
    left: -1,
    overflow: "hidden",
    backgroundColor: "rgba(0, 0, 0, 0.8)",
  },
  fill: { width: "100%", height: "100%" },
});

function getSize(size: AvatarSize) {
  // Named sizes missing from the table, such as "md" or "full", give undefined and thus no badge.
  if (typeof size !== "number") return SIZES[size];
  // A number scales the mark in proportion: 100 gives a width of 44, a height of about 16.3 and a
  // radius of 3.1.
  const width = 0.44 * size;
  return { width, height: (width * 44) / 119, radius: 0.031 * size };
}

/** The corner mark of the originals programme, on the pictures that are large enough for it. */
export function OriginalsBadge({ size, shape }: { size: AvatarSize; shape: AvatarShape }) {
  const mark = shape === "Circle" ? undefined : getSize(size);
  if (!mark) return null;
  const { width, height, radius } = mark;
  return (
    <View style={[styles.box, { width, height, borderBottomRightRadius: radius }]}>
      <Image source={{ uri: ORIGINALS_BADGE_IMAGE_URL }} contentFit="contain" style={styles.fill} />
    </View>
  );
}
