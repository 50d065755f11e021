import { useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Animated, { type CSSAnimationProperties, FadeOut } from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import type { ColorValue } from "@/components/common/design/utils/resolveColorValue";
import { CachedImage } from "@/platform/CachedImage";
import type { ImageSize } from "@/platform/cachedImageProps";
import { ExternalImageAspectRatioCache } from "./ExternalImageAspectRatioCache";
import { getAspectRatio } from "./getAspectRatio";
import { SkeletonWrapper } from "./SkeletonWrapper";

export type CommonImageProps = {
  uri: string;
  width: number;
  /** Without one the height follows the picture. */
  height?: number;
  resizeMode?: "contain" | "cover";
  /** The height follows `defaultAspectRatio` whatever the picture's shape. */
  useFixedAspectRatio?: boolean;
  defaultAspectRatio?: number;
  /** The picture's size where it is known beforehand. */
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

const BOXES = {
  plain: { still: HStack, pressable: HStack.Pressable },
  fading: {
    still: Animated.createAnimatedComponent(HStack),
    pressable: Animated.createAnimatedComponent(HStack.Pressable),
  },
};
const fadeIn: CSSAnimationProperties = { animationName: { from: { opacity: 0 } }, animationDuration: 300 };

const styles = StyleSheet.create({
  placeholder: { position: "absolute", top: 0, right: 0, bottom: 0, left: 0, pointerEvents: "none" },
});

const toTenth = (value: number) => Math.round(value * 10) / 10;

/** A picture of a given width. One seen before takes its final height at once. */
export function CommonImage({
  uri,
  width,
  height: givenHeight,
  resizeMode = "contain",
  useFixedAspectRatio = false,
  defaultAspectRatio = 16 / 9,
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
  const [load, setLoad] = useState({ uri, isLoading: cachedRatio === undefined, ratio: cachedRatio });
  // A recycled cell starts afresh with its new picture.
  if (load.uri !== uri) setLoad({ uri, isLoading: cachedRatio === undefined, ratio: cachedRatio });
  const patchLoad = (change: Partial<typeof load>) =>
    setLoad((current) => (current.uri === uri ? { ...current, ...change } : current));

  const ratio = useFixedAspectRatio ? undefined : (getAspectRatio(metadata) ?? cachedRatio ?? load.ratio);
  const height = givenHeight ?? toTenth(width / (ratio ?? defaultAspectRatio));
  const shape = { width, height, borderRadius };
  const Box = BOXES[noAnimation ? "plain" : "fading"][
    onPress ? "pressable" : "still"
  ] as typeof HStack.Pressable;

  return (
    <Box
      {...(!noAnimation && { exiting: FadeOut })}
      {...(onPress && { onPress, role: "button", "aria-label": accessibilityLabel ?? "이미지" })}
      style={[
        style,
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
        onLoadStart={() => patchLoad({ isLoading: true })}
        onLoad={(size) => {
          patchLoad({ ratio: getAspectRatio(size) });
          cache.set(uri, size, width);
        }}
        onLoadEnd={() => patchLoad({ isLoading: false })}
      />
      {load.isLoading &&
        (noAnimation ? (
          <View
            style={[
              styles.placeholder,
              shape,
              { backgroundColor: resolveColor(loadingBackgroundColor) },
              skeletonStyle,
            ]}
          />
        ) : (
          <Animated.View style={[styles.placeholder, fadeIn]}>
            <SkeletonWrapper isLoading layout={[[shape, skeletonStyle]]} />
          </Animated.View>
        ))}
    </Box>
  );
}
