import BookOpen from "lucide-react-native/icons/book-open";
import { useState } from "react";
import { Platform, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Animated, { type CSSAnimationProperties, FadeOut } from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import type { ColorValue } from "@/components/common/design/utils/colors";
import { layout } from "@/components/common/layouts/layout";
import type { ImageSize } from "@/platform/CachedImage";
import { CachedImage } from "@/platform/CachedImage";
import { ExternalImageAspectRatioCache, getAspectRatio } from "./ExternalImageAspectRatioCache";
import { SkeletonWrapper } from "./Skeleton";

const fallbackStyles = StyleSheet.create({
  fill: {
    position: "absolute",
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    padding: 8,
    pointerEvents: "none",
  },
});

type Props = {
  /** Length of the image's shorter side. */
  side: number;
  /** The image's own label. */
  label?: string;
};

/** Bundled, since it shows when images can't be loaded. */
function ImageFallback({ side, label }: Props) {
  const { colors } = useColors();
  const size = Math.min(side / 3, 40);
  return (
    <View style={[fallbackStyles.fill, { backgroundColor: colors.accent }]}>
      <BookOpen width={size} height={size} strokeWidth={1.5} color={colors.lineGray3} />
      {label ? (
        <Typo
          size="sm"
          weight="medium"
          fontColor="lineGray1"
          textAlign="center"
          numberOfLines={2}
          aria-hidden
        >
          {label}
        </Typo>
      ) : null}
    </View>
  );
}

export type CommonImageProps = {
  uri: string;
  width: number;
  /** Defaults to the image's aspect ratio. */
  height?: number;
  resizeMode?: "contain" | "cover";
  /** Uses `defaultAspectRatio` whatever the image's own ratio. */
  useFixedAspectRatio?: boolean;
  defaultAspectRatio?: number;
  /** The image's size, when known in advance. */
  metadata?: Partial<ImageSize> | null;
  borderRadius?: number;
  borderWidth?: number;
  borderColorValue?: ColorValue;
  loadingBackgroundColor?: ColorValue;
  onPress?: () => void;
  noAnimation?: boolean;
  recyclingKey?: string;
  skeletonStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
};

// On the web, fading out would copy and measure each image that a list removes.
const CAN_FADE_OUT = Platform.OS !== "web";
const BOXES = {
  plain: { still: View, pressable: Pressable },
  fading: { still: Animated.View, pressable: Animated.createAnimatedComponent(Pressable) },
};
const fadeIn: CSSAnimationProperties = { animationName: { from: { opacity: 0 } }, animationDuration: 300 };

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  placeholder: { pointerEvents: "none" },
});

const WIDE = 16 / 9;
const toTenth = (value: number) => Math.round(value * 10) / 10;

/** Derives its height from the image. An image seen before gets its final height at once. */
export function CommonImage({
  uri,
  width,
  height: givenHeight,
  resizeMode = "contain",
  useFixedAspectRatio = false,
  defaultAspectRatio = WIDE,
  metadata,
  borderRadius = 0,
  borderWidth = 0,
  borderColorValue = "border",
  loadingBackgroundColor = "primaryForeground",
  onPress,
  noAnimation = false,
  recyclingKey,
  skeletonStyle,
  style,
  accessibilityLabel,
}: CommonImageProps) {
  const { resolveColor } = useColors();
  const cache = ExternalImageAspectRatioCache.getInstance();
  const cachedRatio = cache.get(uri).aspectRatio;
  // Reset per address, since lists recycle their cells.
  const [load, setLoad] = useState<{ uri: string; isLoading: boolean }>();
  const [failedUri, setFailedUri] = useState<string>();
  const [loaded, setLoaded] = useState<{ uri: string; ratio?: number }>();
  const isLoading = load?.uri === uri ? load.isLoading : cachedRatio === undefined;
  const knownRatio = cachedRatio ?? (loaded?.uri === uri ? loaded.ratio : undefined);

  const ratio = useFixedAspectRatio ? undefined : (getAspectRatio(metadata) ?? knownRatio);
  const height = givenHeight ?? toTenth(width / (ratio ?? defaultAspectRatio));
  const shape = { width, height, borderRadius };
  const fadesOut = CAN_FADE_OUT && !noAnimation;
  const boxes = BOXES[fadesOut ? "fading" : "plain"];
  const Box = (onPress ? boxes.pressable : boxes.still) as typeof Pressable;

  return (
    <Box
      {...(fadesOut && { exiting: FadeOut })}
      {...(onPress && { onPress, role: "button", "aria-label": accessibilityLabel ?? "이미지" })}
      style={[
        style,
        styles.row,
        shape,
        {
          borderWidth,
          borderColor: resolveColor(borderColorValue),
          overflow: borderRadius > 0 || borderWidth > 0 ? "hidden" : undefined,
        },
      ]}
    >
      <CachedImage
        uri={uri}
        resizeMode={resizeMode}
        recyclingKey={recyclingKey}
        accessibilityLabel={accessibilityLabel}
        style={shape}
        onLoadStart={() => !isLoading && setLoad({ uri, isLoading: true })}
        onLoad={(size) => {
          cache.set(uri, size, width);
          setFailedUri(undefined);
          if (knownRatio === undefined) setLoaded({ uri, ratio: getAspectRatio(size) });
        }}
        onError={() => setFailedUri(uri)}
        onLoadEnd={() => isLoading && setLoad({ uri, isLoading: false })}
      />
      {failedUri === uri && <ImageFallback side={Math.min(width, height)} label={accessibilityLabel} />}
      {isLoading &&
        (noAnimation ? (
          <View
            style={[
              layout.absoluteFill,
              styles.placeholder,
              shape,
              { backgroundColor: resolveColor(loadingBackgroundColor) },
              skeletonStyle,
            ]}
          />
        ) : (
          <Animated.View style={[layout.absoluteFill, styles.placeholder, fadeIn]}>
            <SkeletonWrapper isLoading layout={[[shape, skeletonStyle]]} />
          </Animated.View>
        ))}
    </Box>
  );
}
