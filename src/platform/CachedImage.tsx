import { Image } from "expo-image";
import type { CachedImageProps } from "./cachedImageProps";

/** A remote picture, kept in memory and on disk. */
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
