/*
 * Wraps BoxFrame so that content is clipped to the frame and the same ring, a dot inside a circle,
 * marks its top and bottom.
 */
import { StyleSheet } from "react-native";
import { Circle } from "react-native-svg";
import { BoxFrame, type BoxFrameProps } from "@/components/arpg/frames/BoxFrame";

/**
 * Comes before the caller's style, which can therefore override it.
 */
const styles = StyleSheet.create({ clipped: { overflow: "hidden" } });

export function ARPGChangeResultBubble({ color, style, ...props }: BoxFrameProps) {
  const ring = (
    <>
      <Circle r={4} fill="none" stroke={color} strokeWidth={1} />
      <Circle r={2} fill={color} />
    </>
  );
  return <BoxFrame {...props} color={color} style={[styles.clipped, style]} top={ring} bottom={ring} />;
}
