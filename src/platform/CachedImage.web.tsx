import { type CSSProperties, type ReactEventHandler, useEffectEvent, useLayoutEffect, useRef } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import type { CachedImageProps } from "./cachedImageProps";

const styles = StyleSheet.create({ frame: { overflow: "hidden" } });
const fill: CSSProperties = { position: "absolute", inset: 0, width: "100%", height: "100%" };

/**
 * The browser keeps pictures itself, so its plain element does: it is there in the first frame, and a picture
 * already in memory is painted with it.
 */
export function CachedImage({
  uri,
  resizeMode = "cover",
  style,
  accessibilityLabel = "",
  onLoadStart,
  onLoad,
  onError,
  onLoadEnd,
}: CachedImageProps) {
  const image = useRef<HTMLImageElement>(null);
  const reportStart = useEffectEvent(() => {
    if (!image.current?.complete) onLoadStart?.();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each address begins a load of its own
  useLayoutEffect(() => reportStart(), [uri]);

  const handleLoad: ReactEventHandler<HTMLImageElement> = ({ currentTarget }) => {
    onLoad?.({ width: currentTarget.naturalWidth, height: currentTarget.naturalHeight });
    onLoadEnd?.();
  };
  const handleError: ReactEventHandler<HTMLImageElement> = ({ currentTarget }) => {
    // Else the browser draws its mark of a broken picture.
    currentTarget.style.visibility = "hidden";
    onError?.();
    onLoadEnd?.();
  };

  return (
    <View style={[styles.frame, style as ViewStyle]}>
      <img
        // A new element for a new address: the old picture never stands in for the next one.
        key={uri}
        ref={image}
        src={uri}
        alt={accessibilityLabel}
        loading="lazy"
        draggable={false}
        style={{ ...fill, objectFit: resizeMode }}
        onLoad={handleLoad}
        onError={handleError}
      />
    </View>
  );
}
