import {
  type CSSProperties,
  type ReactEventHandler,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from "react";
import { StyleSheet } from "react-native";
import type { CachedImageProps } from "./cachedImageProps";
import { whenNear } from "./sight";

/** Pictures that have been loaded stand in the first frame when they are drawn again. */
const loaded = new Set<string>();

const base: CSSProperties = {
  display: "block",
  // As every element of the app: else what lies behind would be painted over it.
  position: "relative",
  zIndex: 0,
  flexShrink: 0,
  boxSizing: "border-box",
  borderStyle: "solid",
  borderWidth: 0,
};

/** Held on both sides a picture would keep its own size, unlike any other element. */
const getStretch = ({ top, right, bottom, left }: CSSProperties): CSSProperties => ({
  ...(left === 0 && right === 0 && { width: "100%" }),
  ...(top === 0 && bottom === 0 && { height: "100%" }),
});

/**
 * The browser keeps pictures itself, so its plain element does: it is there in the first frame, a picture already
 * in memory is painted with it, and a long list of them scrolls smoothly.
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
  const [attempt, setAttempt] = useState(0);
  const [nearUri, setNearUri] = useState<string>();
  const isAsked = !whenNear || nearUri === uri || loaded.has(uri);
  const look = (StyleSheet.flatten(style) ?? {}) as CSSProperties;
  const reportStart = useEffectEvent(() => {
    if (!image.current?.complete) onLoadStart?.();
  });
  useLayoutEffect(() => {
    if (isAsked) return reportStart();
    return image.current ? whenNear?.(image.current, () => setNearUri(uri)) : undefined;
  }, [uri, isAsked]);

  const handleLoad: ReactEventHandler<HTMLImageElement> = ({ currentTarget }) => {
    loaded.add(uri);
    onLoad?.({ width: currentTarget.naturalWidth, height: currentTarget.naturalHeight });
    onLoadEnd?.();
  };
  const handleError: ReactEventHandler<HTMLImageElement> = ({ currentTarget }) => {
    // The browser would draw its mark of a broken picture.
    currentTarget.style.visibility = "hidden";
    window.addEventListener("online", () => setAttempt(attempt + 1), { once: true });
    onError?.();
    onLoadEnd?.();
  };

  return (
    <img
      // A new element for a new address: the old picture never stands in for the next one.
      key={`${attempt} ${uri}`}
      ref={image}
      src={isAsked ? uri : undefined}
      alt={accessibilityLabel}
      loading="lazy"
      draggable={false}
      style={{ ...base, ...getStretch(look), objectFit: resizeMode, ...look }}
      onLoad={handleLoad}
      onError={handleError}
    />
  );
}
