import { Image, type ImageSource } from "expo-image";
import { memo, useState } from "react";
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { LogoIcon } from "@/components/common/icons/appIcons";
import { getBlurImageUrlFromString } from "@/services/links/imageUrls";
import { type AvatarShape, type AvatarSize, getAvatarBox } from "./avatar/getAvatarBox";
import { OriginalsBadge } from "./avatar/OriginalsBadge";
import { useColors } from "./hooks/useColors";
import { toDrawableShadow } from "./utils/layout";
import { resolveShadow, type ShadowValue } from "./utils/resolvers";
import { mergeStyles } from "./utils/styles";

export type AvatarProps = {
  type?: "Image" | "Fallback";
  size?: AvatarSize;
  shape?: AvatarShape;
  /** An address, or a picture shipped with the app. */
  source?: ImageSource | number;
  shadow?: ShadowValue;
  fallbackOnError?: boolean;
  /** Marks a work of the originals programme. */
  badge?: boolean;
  /** Shows a portrait's picture whole, over a blurred copy of itself. */
  imageBlur?: boolean;
  /** Whose picture it is. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
};

const BORDER = 1;

const styles = StyleSheet.create({
  frame: { overflow: "hidden" },
  centred: { alignItems: "center", justifyContent: "center" },
  fill: { width: "100%", height: "100%" },
  backdrop: { position: "absolute", top: 0, right: 0, bottom: 0, left: 0 },
});

function getBlurredSource(source: ImageSource | number): ImageSource | undefined {
  const uri = typeof source === "object" && source.uri ? getBlurImageUrlFromString(source.uri) : undefined;
  return uri ? { ...(source as ImageSource), uri } : undefined;
}

/** The picture of a person or a work. */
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
  const key = typeof source === "object" ? source.uri : source;
  const [failedKey, setFailedKey] = useState<typeof key>();
  const hasFailed = fallbackOnError && failedKey !== undefined && failedKey === key;

  const { px, box } = getAvatarBox(size, shape);
  const isImage = type === "Image" && source !== undefined && !hasFailed;
  const canBlur = imageBlur && shape === "Rectangle" && size !== "full";
  const blurred = isImage && canBlur ? getBlurredSource(source) : undefined;
  const boxShadow = resolveShadow(shadow);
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

  // The frame clips its content, and with it any shadow of its own.
  return boxShadow && boxShadow !== "none" ? (
    <View style={[box, { boxShadow: toDrawableShadow(boxShadow) }]}>{frame}</View>
  ) : (
    frame
  );
});

export default Avatar;
