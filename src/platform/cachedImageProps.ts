import type { ImageStyle, StyleProp } from "react-native";

export type ImageSize = { width: number; height: number };

export type CachedImageProps = {
  uri: string;
  resizeMode?: "contain" | "cover";
  /** Tells the pictures of recycled list cells apart. */
  recyclingKey?: string;
  /** Size, place, corners and border. */
  style?: StyleProp<ImageStyle>;
  accessibilityLabel?: string;
  onLoadStart?: () => void;
  /** Told the picture's own size. */
  onLoad?: (size: ImageSize) => void;
  onError?: () => void;
  /** After success and failure alike. */
  onLoadEnd?: () => void;
};
