import { useState } from "react";
import { Platform, Pressable, StyleSheet, View, type ViewStyle } from "react-native";
import { TooltipView, type TooltipViewProps } from "@/components/common/design/TooltipView";
import type { Rect, Size } from "@/components/common/layers/anchor/records";
import { placeTooltip } from "./placeTooltip";

// As wide as its label, however narrow the anchor: a row of no size doesn't hold its child's width down.
const naturalWidth = Platform.OS === "web" && { width: "max-content" as unknown as number };
const styles = StyleSheet.create({
  origin: { position: "absolute", top: 0, left: 0, flexDirection: "row", pointerEvents: "box-none" },
  bubble: { position: "absolute", ...naturalWidth },
  idle: { pointerEvents: "none" },
});

type Props = TooltipViewProps & {
  /** Where the anchor stands in the view that holds the bubble. */
  anchor?: Rect;
  distance: number;
  onPress?: () => void;
  layer?: ViewStyle;
};

export function TooltipBubble({ anchor, distance, onPress, layer, ...props }: Props) {
  const [size, setSize] = useState<Size>();
  const place =
    anchor && size ? placeTooltip(props.position ?? "top", anchor, size, distance) : { opacity: 0 };
  return (
    <View style={[styles.origin, layer]}>
      <Pressable
        style={[styles.bubble, !onPress && styles.idle, place]}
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
