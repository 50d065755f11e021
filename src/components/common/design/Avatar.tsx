/*
 * Shows an image in a round, square or portrait frame, or a muted fallback when there is no
 * source, the type asks for it or loading failed. Size and shape are first resolved to one box,
 * which the frame and the wrapper for its shadow share. The only state is the key of the source
 * that failed, so a new source is tried without any reset.
 */
import { Image, type ImageSource } from "expo-image";
import { memo, useState } from "react";
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { LogoIcon } from "@/components/common/icons/appIcons";
import { ORIGINALS_BADGE_IMAGE_URL } from "@/services/links/images";
import { getBlurImageUrlFromString } from "@/services/links/imageUrls";
import { useColors } from "./hooks/useColors";
import { addShadowUnits } from "./utils/layout";
import { resolveShadow, type ShadowValue } from "./utils/resolvers";
import { mergeStyles } from "./utils/styles";

type AvatarShape = "Circle" | "Square" | "Rectangle";
/**
 * A number is a width in pixels; `full` takes the width of the parent.
 */
type AvatarSize = keyof typeof AVATAR_BOX_SIZES | "full" | number;

const RADIUS = 12;
const RECTANGLE_RATIO = 1.5;

/**
 * `px` is the width; the other two are corner radii. Circles derive their radius from the width
 * instead.
 */
const AVATAR_BOX_SIZES = {
  xs: { px: 24, square: 8, rectangle: 4 },
  sm: { px: 32, square: RADIUS, rectangle: 6 },
  md: { px: 40, square: RADIUS, rectangle: 6 },
  lg: { px: 48, square: RADIUS, rectangle: 8 },
  xl: { px: 56, square: RADIUS, rectangle: RADIUS },
  "2xl": { px: 64, square: RADIUS, rectangle: RADIUS },
  "4xl": { px: 96, square: RADIUS, rectangle: RADIUS },
  "6xl": { px: 128, square: RADIUS, rectangle: RADIUS },
  "99xl": { px: 192, square: RADIUS, rectangle: RADIUS },
} as const;

type Box = Pick<ViewStyle, "width" | "height" | "aspectRatio"> & { borderRadius: number };

/**
 * `px` is 0 for `full`, whose real width isn't known here, so code that calculates with `px` has
 * to treat that size separately.
 */
function getAvatarBox(size: AvatarSize, shape: AvatarShape): { px: number; box: Box } {
  const isRectangle = shape === "Rectangle";
  if (size === "full") {
    // The width is unknown, so a radius larger than any half width makes the circle.
    const borderRadius = shape === "Circle" ? 9999 : RADIUS;
    return {
      px: 0,
      box: { width: "100%", aspectRatio: isRectangle ? 1 / RECTANGLE_RATIO : 1, borderRadius },
    };
  }
  const row =
    typeof size === "number" ? { px: size, square: RADIUS, rectangle: RADIUS } : AVATAR_BOX_SIZES[size];
  // Half the width makes a circle: 40 gives a radius of 20.
  const radii = { Circle: row.px / 2, Square: row.square, Rectangle: row.rectangle };
  // Rectangles are portraits: a width of 40 gives a height of 60.
  const height = isRectangle ? row.px * RECTANGLE_RATIO : row.px;
  return { px: row.px, box: { width: row.px, height, borderRadius: radii[shape] } };
}

/**
 * Named sizes without an entry here, `full` among them, show no badge.
 */
const ORIGINALS_BADGE_SIZES: Partial<Record<string, { width: number; height: number; radius: number }>> = {
  "4xl": { width: 48, height: 18, radius: 4.42 },
  "6xl": { width: 62, height: 23, radius: 4.423 },
  "99xl": { width: 84.474, height: 32, radius: 5.926 },
};

const originalsBadgeStyles = StyleSheet.create({
  box: {
    position: "absolute",
    top: -1,
    left: -1,
    overflow: "hidden",
    backgroundColor: "rgba(0, 0, 0, 0.8)",
  },
  fill: { width: "100%", height: "100%" },
});

/**
 * Numeric sizes scale the badge with the avatar: 100 gives a width of 44, a height of about 16.3
 * and a radius of 3.1.
 */
function getSize(size: AvatarSize) {
  if (typeof size !== "number") return ORIGINALS_BADGE_SIZES[size];
  const width = 0.44 * size;
  return { width, height: (width * 44) / 119, radius: 0.031 * size };
}

/** Badge of the originals programme. */
function OriginalsBadge({ size, shape }: { size: AvatarSize; shape: AvatarShape }) {
  // Circles get no badge, whatever their size.
  const mark = shape === "Circle" ? undefined : getSize(size);
  if (!mark) return null;
  const { width, height, radius } = mark;
  return (
    <View style={[originalsBadgeStyles.box, { width, height, borderBottomRightRadius: radius }]}>
      <Image
        source={{ uri: ORIGINALS_BADGE_IMAGE_URL }}
        contentFit="contain"
        style={originalsBadgeStyles.fill}
      />
    </View>
  );
}

export type AvatarProps = {
  type?: "Image" | "Fallback";
  size?: AvatarSize;
  shape?: AvatarShape;
  /** A remote image or a bundled one. */
  source?: ImageSource | number;
  shadow?: ShadowValue;
  /**
   * If false, a failed image stays in place and the fallback isn't shown for it.
   */
  fallbackOnError?: boolean;
  /** Marks a work of the originals programme. */
  badge?: boolean;
  /** Shows a portrait image uncropped, over a blurred copy of itself. */
  imageBlur?: boolean;
  /**
   * Without it the frame isn't an accessible element of its own.
   */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
};

/**
 * The sharp picture over a blurred backdrop subtracts this on both sides: a width of 40 leaves a
 * square of 38, centred in the 40 by 60 frame.
 */
const BORDER = 1;

const styles = StyleSheet.create({
  frame: { overflow: "hidden" },
  centred: { alignItems: "center", justifyContent: "center" },
  fill: { width: "100%", height: "100%" },
  backdrop: { position: "absolute", top: 0, right: 0, bottom: 0, left: 0 },
});

/**
 * Undefined for bundled images and for uris without a blurred version; the avatar then shows the
 * plain picture. Other fields of the source are kept for the blurred copy.
 */
function getBlurredSource(source: ImageSource | number): ImageSource | undefined {
  const uri = typeof source === "object" && source.uri ? getBlurImageUrlFromString(source.uri) : undefined;
  return uri ? { ...(source as ImageSource), uri } : undefined;
}

/**
 * `memo` compares props by identity, so a `source` or `style` object created inline still renders
 * again.
 */
export const Avatar = memo(function Avatar({
  type = "Image",
  size = "xs",
  shape = "Circle",
  source,
  shadow,
  fallbackOnError = true,
  badge = false,
  imageBlur = false,
  accessibilityLabel,
  style,
}: AvatarProps) {
  const { colors } = useColors();
  // A bundled image is a number and is its own key. Remote ones are compared by uri, so a new
  // object with the same uri doesn't clear a failure.
  const key = typeof source === "object" ? source.uri : source;
  const [failedKey, setFailedKey] = useState<typeof key>();
  // The check for undefined matters for a source without a uri: its key would otherwise equal the
  // initial state and count as failed.
  const hasFailed = fallbackOnError && failedKey !== undefined && failedKey === key;

  const { px, box } = getAvatarBox(size, shape);
  const isImage = type === "Image" && source !== undefined && !hasFailed;
  // `full` is left out because the sharp picture's size is calculated from `px`, which is 0 there.
  const canBlur = imageBlur && shape === "Rectangle" && size !== "full";
  const blurred = isImage && canBlur ? getBlurredSource(source) : undefined;
  const boxShadow = resolveShadow(shadow);
  // Half of the frame's width, as a percentage where the width in pixels isn't known.
  const logoSize: DimensionValue = size === "full" ? "50%" : px / 2;

  const frame = (
    <View
      accessibilityRole="image"
      accessible={accessibilityLabel !== undefined}
      accessibilityLabel={accessibilityLabel ?? (isImage ? undefined : "Avatar fallback")}
      style={mergeStyles<ViewStyle>(
        styles.frame,
        box,
        isImage ? { borderWidth: BORDER, borderColor: colors.border } : { backgroundColor: colors.muted },
        (!isImage || blurred) && styles.centred,
        style,
      )}
    >
      {!isImage && shape !== "Circle" && (
        <LogoIcon width={logoSize as number} height={logoSize as number} color={colors.mutedForeground} />
      )}
      {blurred && (
        <Image
          source={blurred}
          contentFit="cover"
          accessibilityLabel="Avatar image"
          style={styles.backdrop}
        />
      )}
      {isImage && (
        <Image
          source={source}
          contentFit="cover"
          accessibilityLabel="Avatar image"
          onError={() => setFailedKey(key)}
          style={
            blurred
              ? { width: px - 2 * BORDER, height: px - 2 * BORDER }
              : [styles.fill, { borderRadius: box.borderRadius }]
          }
        />
      )}
      {badge && <OriginalsBadge size={size} shape={shape} />}
    </View>
  );

  // `overflow: hidden` would clip the frame's own shadow.
  return boxShadow && boxShadow !== "none" ? (
    <View style={[box, { boxShadow: addShadowUnits(boxShadow) }]}>{frame}</View>
  ) : (
    frame
  );
});

export default Avatar;
