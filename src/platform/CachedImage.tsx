import { Image } from "expo-image";
import type { ImageStyle, StyleProp } from "react-native";

export type ImageSize = { width: number; height: number };

export type CachedImageProps = {
  uri: string;
  resizeMode?: "contain" | "cover";
  /** Identifies the image in recycled list cells. */
  recyclingKey?: string;
  style?: StyleProp<ImageStyle>;
  accessibilityLabel?: string;
  onLoadStart?: () => void;
  /** Receives the image's natural size. */
  onLoad?: (size: ImageSize) => void;
  onError?: () => void;
  /** Called after success and errors. */
  onLoadEnd?: () => void;
};

export function CachedImage({ uri, resizeMode = "cover", onLoad, ...props }: CachedImageProps) {
  return (
    <Image
      {...props}
      source={uri}
      contentFit={resizeMode}
      cachePolicy="memory-disk"
      onLoad={({ source }) => onLoad?.({ width: source.width, height: source.height })}
    />
  );
}
