import {
  type CSSProperties,
  type ReactEventHandler,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from "react";
import { StyleSheet } from "react-native";
import type { CachedImageProps } from "./CachedImage";
import { whenNearViewport } from "./viewport";

/** Images that were loaded before are rendered immediately. */
const loadedUris = new Set<string>();

const baseStyle: CSSProperties = {
  display: "block",
  // Same stacking as React Native Web's elements.
  position: "relative",
  zIndex: 0,
  flexShrink: 0,
  boxSizing: "border-box",
  borderStyle: "solid",
  borderWidth: 0,
};

/** Absolute positions don't stretch an <img>. */
const getStretchStyle = ({ top, right, bottom, left }: CSSProperties): CSSProperties => ({
  ...(left === 0 && right === 0 && { width: "100%" }),
  ...(top === 0 && bottom === 0 && { height: "100%" }),
});

/** A plain <img>, because it scrolls smoother in long lists than expo-image. */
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
  const [attempt, setAttempt] = useState(0);
  const [nearbyUri, setNearbyUri] = useState<string>();
  const shouldLoad = !whenNearViewport || nearbyUri === uri || loadedUris.has(uri);
  const flatStyle = (StyleSheet.flatten(style) ?? {}) as CSSProperties;
  const reportStart = useEffectEvent(() => {
    if (!image.current?.complete) onLoadStart?.();
  });
  useLayoutEffect(() => {
    if (shouldLoad) return reportStart();
    return image.current ? whenNearViewport?.(image.current, () => setNearbyUri(uri)) : undefined;
  }, [uri, shouldLoad]);

  const handleLoad: ReactEventHandler<HTMLImageElement> = ({ currentTarget }) => {
    loadedUris.add(uri);
    onLoad?.({ width: currentTarget.naturalWidth, height: currentTarget.naturalHeight });
    onLoadEnd?.();
  };
  const handleError: ReactEventHandler<HTMLImageElement> = ({ currentTarget }) => {
    // Hides the browser's icon for broken images.
    currentTarget.style.visibility = "hidden";
    window.addEventListener("online", () => setAttempt(attempt + 1), { once: true });
    onError?.();
    onLoadEnd?.();
  };

  return (
    <img
      // A new element, so that the previous image isn't shown while the next one loads.
      key={`${attempt} ${uri}`}
      ref={image}
      src={shouldLoad ? uri : undefined}
      alt={accessibilityLabel}
      loading="lazy"
      draggable={false}
      style={{ ...baseStyle, ...getStretchStyle(flatStyle), objectFit: resizeMode, ...flatStyle }}
      onLoad={handleLoad}
      onError={handleError}
    />
  );
}
