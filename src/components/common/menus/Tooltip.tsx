/*
 * Draws a coloured bubble with text, children and a close button, and a pointer on one of its
 * sides. The outer view measures itself, and that size goes to `TooltipPointer`, which needs it
 * for positions in the middle of a side. Padding on the outer view makes room for the pointer,
 * whose colour is that of the bubble so that the two look like one shape. Visibility is left to
 * the caller: the close button only calls `onClose`.
 */
import X from "lucide-react-native/icons/x";
import { type ReactNode, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Svg, { Path } from "react-native-svg";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo, type TypoProps } from "@/components/common/design/Typo";
import type { ColorValue } from "@/components/common/design/utils/colors";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

/**
 * Points down: the flat edge lies along the top and the rounded tip is near the bottom of the 12
 * by 12 view box.
 */
const ARROW = "M0 0H12L7.70749 8.4219C6.9562 9.89593 4.85259 9.89593 4.12978 8.4219L0 0Z";

function TooltipArrow({ color, size = 20 }: { color: ColorValue; size?: number }) {
  const { resolveColor } = useColors();
  return (
    <Svg width={size} height={size} viewBox="0 0 12 12">
      <Path d={ARROW} fill={resolveColor(color)} />
    </Svg>
  );
}

/** The side of the bubble that has the pointer. */
type TooltipPosition =
  | "bottom-left"
  | "bottom-right"
  | "bottom-center"
  | "top-left"
  | "top-right"
  | "top-center"
  | "left"
  | "right";

/**
 * Negative, so the pointer's box sticks out 5 beyond the container's edge.
 */
const OUTSIDE = -5;
const ARROW_SIZE = 20;
/**
 * Turns the downward arrow towards its side. `bottom` has no entry because it needs no turn.
 */
const ROTATION: Record<string, string> = { top: "180deg", left: "90deg", right: "-90deg" };
const tooltipPointerStyles = StyleSheet.create({ box: { position: "absolute" } });

type TooltipPointerProps = {
  color: ColorValue;
  tipSize?: number;
  position: TooltipPosition;
  containerSize: { width: number; height: number };
};

function TooltipPointer({ color, tipSize = 10, position, containerSize }: TooltipPointerProps) {
  // `"bottom-left"` gives the side `bottom` and the corner `left`; plain `"left"` gives a side and
  // no corner, which means the middle of that side.
  const [side = "", corner] = position.split("-");
  const rotate = ROTATION[side];
  // The side's name doubles as the style property. With a `tipSize` of 10, `"bottom-left"` ends up
  // as `bottom: -5, left: 10`, and `"top-right"` as `top: -5, right: 10`.
  const pointerStyle: ViewStyle = { [side]: OUTSIDE };
  if (!corner) pointerStyle.top = (containerSize.height - tipSize) / 2;
  else if (corner === "center") pointerStyle.left = (containerSize.width - tipSize) / 2;
  else Object.assign(pointerStyle, { [corner]: tipSize });
  return (
    <View
      style={[tooltipPointerStyles.box, pointerStyle, rotate !== undefined && { transform: [{ rotate }] }]}
    >
      <TooltipArrow color={color} size={ARROW_SIZE} />
    </View>
  );
}

type Props = {
  color?: ColorValue;
  textColor?: ColorValue;
  typoSize?: TypoProps["size"];
  typoLeading?: TypoProps["leading"];
  typoWeight?: TypoProps["weight"];
  content?: string;
  children?: ReactNode;
  pv?: number;
  ph?: number;
  gap?: number;
  position?: TooltipPosition;
  /** Sets the pointer's offsets and spacing, not its size. */
  tipSize?: number;
  radius?: number;
  showCloseButton?: boolean;
  closeButtonColor?: ColorValue;
  closeButtonSize?: number;
  onClose?: () => void;
  /**
   * Applied after the pointer's padding, so it can replace that padding as well as position the
   * tooltip.
   */
  containerStyle?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  bubble: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  text: { flexShrink: 1 },
});

/** A tooltip that the caller positions and shows. */
export function Tooltip({
  color = "primary",
  textColor = "card",
  typoSize = "xs",
  typoLeading = "none",
  typoWeight = "medium",
  content = "",
  children,
  pv = 8,
  ph = 12,
  gap = 4,
  position = "right",
  tipSize = 10,
  radius = 8,
  showCloseButton = true,
  closeButtonColor = "card",
  closeButtonSize,
  onClose,
  containerStyle,
}: Props) {
  const { resolveColor } = useColors();
  // Zero until the first layout. The corner positions don't depend on it, but the middle ones are
  // worked out again once the real size arrives.
  const [containerSize, setContainerSize] = useState({ width: 0, height: 0 });
  const isBeside = position === "left" || position === "right";
  // Pads both sides of the pointer's axis. With a `tipSize` of 10 the bubble starts 8 from the
  // edge, while the pointer's box reaches from -5 to 15, so the arrow's flat end overlaps the
  // bubble and no gap shows.
  const padding = { [isBeside ? "paddingHorizontal" : "paddingVertical"]: tipSize - 2 };
  const bubble = {
    backgroundColor: resolveColor(color),
    borderRadius: radius,
    paddingVertical: pv,
    paddingHorizontal: ph,
    gap,
  };
  return (
    <View
      style={[padding, containerStyle]}
      onLayout={({ nativeEvent: { layout } }) =>
        setContainerSize({ width: layout.width, height: layout.height })
      }
    >
      <TooltipPointer color={color} tipSize={tipSize} position={position} containerSize={containerSize} />
      <View style={[styles.bubble, bubble]}>
        {content !== "" && (
          <Typo
            size={typoSize}
            leading={typoLeading}
            weight={typoWeight}
            fontColor={textColor}
            style={styles.text}
          >
            {content}
          </Typo>
        )}
        {children}
        {showCloseButton && (
          <ThemedIcon.Pressable
            role="button"
            aria-label="닫기"
            hitSlop={8}
            color={closeButtonColor}
            width={closeButtonSize}
            height={closeButtonSize}
            onPress={onClose}
          >
            <X />
          </ThemedIcon.Pressable>
        )}
      </View>
    </View>
  );
}
