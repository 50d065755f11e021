/*
 * Draws a square icon with expo-image, which replaces the picture's own colours with the tint and
 * keeps its transparency.
 */
import { Image } from "expo-image";

export type TintedImageProps = { uri: string; size: number; color: string; onLoad: () => void };

/** An icon in one colour. */
export const TintedImage = ({ uri, size, color, onLoad }: TintedImageProps) => (
  <Image
    source={uri}
    tintColor={color}
    contentFit="contain"
    cachePolicy="memory-disk"
    onLoad={onLoad}
    style={{ width: size, height: size }}
  />
);
