import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import Svg from "react-native-svg";
import { useLogWidth } from "./useLogWidth";

type Props = {
  edge: "top" | "bottom";
  /** How far it extends beyond the frame. */
  out: number;
  height: number;
  /** The frame has side borders. */
  hasSideBorders?: boolean;
  /** SVG shapes; the origin is the centre of the edge. */
  children: ReactNode;
};

const styles = StyleSheet.create({ strip: { position: "absolute", pointerEvents: "none" } });

/** SVG ornaments along an edge of a frame. */
export function Ornament({ edge, out, height, hasSideBorders = false, children }: Props) {
  const width = useLogWidth();
  const start = edge === "top" ? 0.5 - out : out - height - 0.5;
  return (
    <Svg
      width={width}
      height={height}
      viewBox={`${-width / 2} ${start} ${width} ${height}`}
      style={[styles.strip, { left: hasSideBorders ? -1 : 0, [edge]: -out }]}
    >
      {children}
    </Svg>
  );
}
