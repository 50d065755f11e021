import { type ReactNode, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { PanelBackdrop } from "@/components/common/layers/anchor/FloatingPanel";
import type { Rect } from "@/components/common/layers/anchor/records";
import { useAnchoredPanel } from "@/components/common/layers/anchor/useAnchoredPanel";
import { LayerPortal } from "@/components/common/layers/LayerPortal";
import type { TooltipViewProps } from "./TooltipView";
import { CARET_OFFSET, DIMMED_BACKDROP_COLOR } from "./tooltip/constants";
import { TooltipBubble } from "./tooltip/TooltipBubble";
import { resolveSpacing, type SpacingToken } from "./utils/resolvers";

const DEFAULT_GAP = 4;
const SETTLE_MS = 50;

export type TooltipProps = Omit<TooltipViewProps, "style" | "children"> & {
  /** What the bubble explains. */
  children?: ReactNode;
  visible?: boolean;
  gap?: SpacingToken;
  zIndex?: number;
  onPress?: () => void;
  /** Lays the bubble over the whole app, with a backdrop that catches presses. */
  backdrop?: boolean;
  backdropColor?: "dimmed" | (string & {});
  onBackdropPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  tooltipStyle?: StyleProp<ViewStyle>;
};

/** A bubble beside its child, shown while its owner wants it. The usual one: `menus/Tooltip`. */
export function Tooltip({
  children,
  visible = true,
  gap = DEFAULT_GAP,
  zIndex = 1000,
  onPress,
  backdrop = false,
  backdropColor,
  onBackdropPress,
  containerStyle,
  tooltipStyle,
  ...props
}: TooltipProps) {
  const [ownRect, setOwnRect] = useState<Rect>();
  const isOver = visible && backdrop;
  const { trigger, anchorLayout, isPositionReady } = useAnchoredPanel({ open: isOver, settleMs: SETTLE_MS });
  const distance = (resolveSpacing(gap) ?? DEFAULT_GAP) + (props.caret === false ? 0 : CARET_OFFSET);
  const bubble = { ...props, distance, onPress, style: tooltipStyle };

  return (
    <View
      ref={trigger}
      collapsable={false}
      style={[visible && !backdrop && { zIndex }, containerStyle]}
      onLayout={({ nativeEvent: { layout } }) => setOwnRect({ ...layout, x: 0, y: 0 })}
    >
      {children}
      {visible && !backdrop && (
        <TooltipBubble {...bubble} anchor={ownRect} layer={{ zIndex, elevation: zIndex }} />
      )}
      <LayerPortal isOpen={isOver} onClose={() => onBackdropPress?.()} fades>
        <PanelBackdrop
          onPress={() => onBackdropPress?.()}
          color={backdropColor === "dimmed" ? DIMMED_BACKDROP_COLOR : backdropColor}
          opacity={backdropColor ? 1 : 0}
        />
        <TooltipBubble {...bubble} anchor={isPositionReady ? anchorLayout : undefined} />
      </LayerPortal>
    </View>
  );
}

export default Tooltip;
