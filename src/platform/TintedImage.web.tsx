import type { CSSProperties } from "react";
import type { TintedImageProps } from "./tintedImageProps";

const hidden: CSSProperties = { position: "absolute", width: 1, height: 1, opacity: 0 };

/** A remote drawing as a silhouette in one colour. As a mask it can't bring scripts into the page. */
export function TintedImage({ uri, size, color, onLoad }: TintedImageProps) {
  const mask = `url(${JSON.stringify(uri)}) center / contain no-repeat`;
  return (
    <>
      <div style={{ width: size, height: size, backgroundColor: color, mask, WebkitMask: mask }} />
      {/* A mask doesn't tell when it is there. */}
      <img src={uri} alt="" crossOrigin="anonymous" style={hidden} onLoad={onLoad} />
    </>
  );
}
