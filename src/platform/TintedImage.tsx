import { Image } from "expo-image";
import type { TintedImageProps } from "./tintedImageProps";

/** A remote drawing as a silhouette in one colour. */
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
