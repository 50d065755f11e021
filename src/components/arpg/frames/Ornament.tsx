import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import Svg from "react-native-svg";
import { useLogWidth } from "./useLogWidth";

type Props = {
  /** The edge of the frame that it lies on. */
  edge: "top" | "bottom";
  /** How far it reaches out of the frame. */
  out: number;
  height: number;
  /** The frame has lines at its sides, too. */
  hasSides?: boolean;
  /** Draws from the middle of the edge's line; y grows downwards. */
  children: ReactNode;
};

const styles = StyleSheet.create({ strip: { position: "absolute", pointerEvents: "none" } });

/** A strip along an edge of a frame, as wide as the log. */
export function Ornament({ edge, out, height, hasSides = false, children }: Props) {
  const width = useLogWidth();
  const start = edge === "top" ? 0.5 - out : out - height - 0.5;
  return (
    <Svg
      width={width}
      height={height}
      viewBox={`${-width / 2} ${start} ${width} ${height}`}
      style={[styles.strip, { left: hasSides ? -1 : 0, [edge]: -out }]}
    >
      {children}
    </Svg>
  );
}
