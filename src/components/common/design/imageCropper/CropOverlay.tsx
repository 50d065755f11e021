/*
 * Covers the area around a centred crop window with four half-black bands and outlines the window.
 * The layer ignores pointer events, so drags reach what lies beneath.
 */
import { StyleSheet, View } from "react-native";
import type { CropWindow } from "./CropState";

const styles = StyleSheet.create({
  layer: { position: "absolute", top: 0, right: 0, bottom: 0, left: 0, pointerEvents: "none" },
  band: { position: "absolute", backgroundColor: "rgba(0, 0, 0, 0.5)" },
  frame: { position: "absolute", borderWidth: 1, borderColor: "#F5F5F5" },
});

type Props = CropWindow & { containerWidth: number; containerHeight: number };

/** Dims what will be cut away. */
export function CropOverlay({ containerWidth, containerHeight, cropWindowWidth, cropWindowHeight }: Props) {
  // Half of the spare space goes on each side. A 300 by 300 container with a 300 by 200 window
  // gives left 0 and top 50, then bottom 300 - 50 - 200 = 50. The side bands are just as tall as
  // the window, since overlapping bands would look darker.
  const left = (containerWidth - cropWindowWidth) / 2;
  const top = (containerHeight - cropWindowHeight) / 2;
  const right = containerWidth - left - cropWindowWidth;
  const bottom = containerHeight - top - cropWindowHeight;
  return (
    <View style={styles.layer}>
      <View style={[styles.band, { top: 0, left: 0, right: 0, height: top }]} />
      <View style={[styles.band, { bottom: 0, left: 0, right: 0, height: bottom }]} />
      <View style={[styles.band, { top, left: 0, width: left, height: cropWindowHeight }]} />
      <View style={[styles.band, { top, right: 0, width: right, height: cropWindowHeight }]} />
      <View style={[styles.frame, { top, left, width: cropWindowWidth, height: cropWindowHeight }]} />
    </View>
  );
}
