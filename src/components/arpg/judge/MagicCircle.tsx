/*
 * Lays a coloured background picture along the bottom edge of its container, centred and without
 * taking touches.
 */
import { StyleSheet, View } from "react-native";
import { Image } from "@/components/common/images/Image";
import { getARPGPictureUrl } from "@/features/arpg/pictures";

const ARPG_MAGIC_CIRCLE_IMAGE_URL = {
  GRAY: getARPGPictureUrl("/tavio/arpg/bubble/death_bg.svg"),
  RED: getARPGPictureUrl("/tavio/arpg/bubble/judge_bg.svg"),
  YELLOW: getARPGPictureUrl("/tavio/arpg/bubble/changed_bg.svg"),
} as const;

/**
 * Absolute positioning keeps the layer from adding to the container's height; overflow "hidden"
 * clips what goes beyond it.
 */
const styles = StyleSheet.create({
  layer: {
    position: "absolute",
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: "center",
    overflow: "hidden",
    pointerEvents: "none",
  },
});

export const MagicCircle = ({
  color,
  height = 154,
}: {
  color: keyof typeof ARPG_MAGIC_CIRCLE_IMAGE_URL;
  height?: number;
}) => (
  <View style={[styles.layer, { height }]}>
    <Image uri={ARPG_MAGIC_CIRCLE_IMAGE_URL[color]} width={302} height={height} />
  </View>
);
