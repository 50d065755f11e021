/*
 * Draws placeholder shapes with a moving highlight while loading, and the plain children
 * afterwards. During loading the children are at most read for their styles and not rendered.
 * `SkeletonWrapper` only picks the colours and leaves the drawing to `Skeleton`.
 */
import { Children, isValidElement, type ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Animated from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";
import { layout } from "@/components/common/layouts/layout";
import { createShimmer } from "@/components/common/visuals/ShimmerSkeleton";
import { GradientFill } from "@/platform/GradientFill";

type SkeletonProps = {
  isLoading?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Styles of the placeholder shapes. Without them the children's shapes are used. */
  layout?: StyleProp<ViewStyle>[];
  children?: ReactNode;
  boneColor?: string;
  highlightColor?: string;
  animationDirection?: "horizontalLeft" | "horizontalRight";
};

const SWEEP_MS = 1400;
/**
 * Built once when the module loads, not per render. The two directions use the same offsets in
 * reverse order.
 */
const SWEEPS = {
  horizontalRight: createShimmer("-100%", "0%", "100%", SWEEP_MS),
  horizontalLeft: createShimmer("100%", "0%", "-100%", SWEEP_MS),
};
/**
 * Runs from the middle of the left edge to the middle of the right one, so the colour changes only
 * horizontally.
 */
const LINE = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 }, size: { width: 1, height: 1 } };

/**
 * Clips the moving highlight to its bone. It comes after the shape's own style, so a shape can't
 * undo it.
 */
const styles = StyleSheet.create({
  bone: { overflow: "hidden" },
});

/**
 * `toArray` drops null, undefined and booleans, so a child that is switched off by a condition
 * gives no bone. Only direct children are read, and text gives a bone without a shape.
 */
const getShapes = (children: ReactNode): StyleProp<ViewStyle>[] =>
  Children.toArray(children).map((child) =>
    isValidElement<{ style?: StyleProp<ViewStyle> }>(child) ? child.props.style : undefined,
  );

export function Skeleton({
  isLoading = true,
  containerStyle,
  layout: shapes,
  children,
  boneColor = "#e1e9ee",
  highlightColor = "#f2f8fc",
  animationDirection = "horizontalRight",
}: SkeletonProps) {
  if (!isLoading) return <View style={containerStyle}>{children}</View>;
  // An empty `layout` array counts as given and draws no bones; only a missing one leads to the
  // children.
  const bones = shapes ?? getShapes(children);
  return (
    <View style={containerStyle} aria-hidden>
      {bones.map((bone, index) => (
        <View key={index} style={[bone, styles.bone, { backgroundColor: boneColor }]}>
          <Animated.View style={[layout.absoluteFill, SWEEPS[animationDirection]]}>
            <GradientFill colors={[boneColor, highlightColor, boneColor]} {...LINE} />
          </Animated.View>
        </View>
      ))}
    </View>
  );
}

const BONES = {
  light: { boneColor: "#e5e5e1", highlightColor: "#f9f9f9" },
  dark: { boneColor: "#42413d", highlightColor: "#61605a" },
};

/** The placeholder of images, in the theme's colours. */
export function SkeletonWrapper(props: SkeletonProps) {
  const { isDark } = useColors();
  // The theme's colours are spread last and so replace colours given in `props`.
  return <Skeleton {...props} {...BONES[isDark ? "dark" : "light"]} />;
}
