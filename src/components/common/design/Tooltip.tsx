/*
 * Places a bubble beside its child, in one of two ways. Normally the bubble is drawn inside the
 * child's wrapper and positioned from the wrapper's own size. With `backdrop` it goes into a
 * portal above the app and uses the anchor position that `useAnchoredPanel` measures. In both
 * cases the bubble is first rendered invisible to learn its size, then placed by `placeTooltip`.
 * The parent controls visibility, and presses are only reported.
 */
import { type ReactNode, useState } from "react";
import { Platform, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { PanelBackdrop } from "@/components/common/layers/anchor/FloatingPanel";
import type { Rect, Size } from "@/components/common/layers/anchor/placement";
import { useAnchoredPanel } from "@/components/common/layers/anchor/useAnchoredPanel";
import { LayerPortal } from "@/components/common/layers/LayerPortal";
import {
  CARET_OFFSET,
  DIMMED_BACKDROP_COLOR,
  type TooltipPosition,
  TooltipView,
  type TooltipViewProps,
} from "./TooltipView";
import { resolveSpacing, type SpacingToken } from "./utils/resolvers";

/** The bubble's top left corner. It may lie outside the screen. */
export function placeTooltip(position: TooltipPosition, anchor: Rect, bubble: Size, distance: number) {
  // "top-left" splits into side "top" and edge "left". A plain "top" leaves `edge` undefined,
  // which centres the bubble.
  const [side, edge] = position.split("-");
  // Negative when the bubble is larger than the anchor, and half of it still centres. An anchor 40
  // wide and a bubble of 100 give -60, so the bubble starts 30 to the left of the anchor.
  const spare = { x: anchor.width - bubble.width, y: anchor.height - bubble.height };
  if (side === "left") return { left: anchor.x - bubble.width - distance, top: anchor.y + spare.y / 2 };
  if (side === "right") return { left: anchor.x + anchor.width + distance, top: anchor.y + spare.y / 2 };
  // "left" lines up the left edges and "right" the right ones. With the spare width of -60,
  // "right" shifts the bubble by -60, so both end at the same point.
  const shift = edge === "left" ? 0 : edge === "right" ? spare.x : spare.x / 2;
  return {
    left: anchor.x + shift,
    top: side === "top" ? anchor.y - bubble.height - distance : anchor.y + anchor.height + distance,
  };
}

// On the web a child of a zero-width parent would wrap each word.
const naturalWidth = Platform.OS === "web" && { width: "max-content" as unknown as number };
/**
 * The origin takes no presses itself but lets its children take them, so content under it stays
 * usable.
 */
const styles = StyleSheet.create({
  origin: { position: "absolute", top: 0, left: 0, flexDirection: "row", pointerEvents: "box-none" },
  bubble: { position: "absolute", ...naturalWidth },
  idle: { pointerEvents: "none" },
});

type Props = TooltipViewProps & {
  /** The anchor's frame within the view that contains the bubble. */
  anchor?: Rect;
  /**
   * The gap between anchor and bubble, with the room for the caret already included.
   */
  distance: number;
  /**
   * Without it the bubble lets touches through to whatever lies behind.
   */
  onPress?: () => void;
  layer?: ViewStyle;
};

function TooltipBubble({ anchor, distance, onPress, layer, ...props }: Props) {
  // Unknown until the first layout, and measured again when the content changes size.
  const [size, setSize] = useState<Size>();
  // While the anchor or the size is missing, the bubble is transparent but still laid out. Not
  // rendering it would mean that `onLayout` never fires and the size never arrives.
  const position =
    anchor && size ? placeTooltip(props.position ?? "top", anchor, size, distance) : { opacity: 0 };
  return (
    <View style={[styles.origin, layer]}>
      <Pressable
        style={[styles.bubble, !onPress && styles.idle, position]}
        role={onPress && "button"}
        disabled={!onPress}
        onPress={onPress}
        onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
      >
        <TooltipView {...props} />
      </Pressable>
    </View>
  );
}

/**
 * Both the default for `gap` and the fallback when a token resolves to nothing.
 */
const DEFAULT_GAP = 4;
const SETTLE_MS = 50;

export type TooltipProps = Omit<TooltipViewProps, "style" | "children"> & {
  /** The tooltip's anchor. */
  children?: ReactNode;
  /**
   * Defaults to true, so a tooltip without this prop shows at once.
   */
  visible?: boolean;
  gap?: SpacingToken;
  zIndex?: number;
  onPress?: () => void;
  /** Renders the bubble above the whole app, with a backdrop that takes presses. */
  backdrop?: boolean;
  /**
   * "dimmed" stands for the shared backdrop colour, and another string is used as the colour
   * itself. Without a colour the backdrop is transparent but still rendered. The `string & {}`
   * keeps "dimmed" in editor suggestions.
   */
  backdropColor?: "dimmed" | (string & {});
  /**
   * Called for a press on the backdrop and also when the portal asks to close. The parent must
   * then set `visible` to false, because nothing here hides the tooltip.
   */
  onBackdropPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  tooltipStyle?: StyleProp<ViewStyle>;
};

/** A controlled tooltip beside its child. Most screens use `menus/Tooltip`. */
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
  // The wrapper's size with its origin set to 0, since the inline bubble is placed relative to the
  // wrapper and not to the screen.
  const [ownRect, setOwnRect] = useState<Rect>();
  // Only this case needs the panel's measurement and the portal.
  const isOver = visible && backdrop;
  const { trigger, anchorLayout, isPositionReady } = useAnchoredPanel({ open: isOver, settleMs: SETTLE_MS });
  // A `gap` of 4 gives 4 when `caret` is false, and 4 plus `CARET_OFFSET` otherwise, so the caret
  // doesn't use up the gap.
  const distance = (resolveSpacing(gap) ?? DEFAULT_GAP) + (props.caret === false ? 0 : CARET_OFFSET);
  // Shared by the inline bubble and the one in the portal, so they differ only in anchor and
  // layer.
  const bubble = { ...props, distance, onPress, style: tooltipStyle };

  // The wrapper is raised only for an inline bubble, which would otherwise be covered by later
  // siblings. `collapsable={false}` keeps the native view in place so that it can be measured.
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
