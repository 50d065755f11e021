/*
 * Draws the icon as a coloured box masked by the image. A hidden <img> with the same URL reports
 * when it has loaded.
 */
import type { CSSProperties } from "react";
import type { TintedImageProps } from "./TintedImage";

const hidden: CSSProperties = { position: "absolute", width: 1, height: 1, opacity: 0 };

/** An icon in one colour. */
export function TintedImage({ uri, size, color, onLoad }: TintedImageProps) {
  // The quotes and escapes keep brackets or quotes in the URL from ending `url()` early.
  const mask = `url(${JSON.stringify(uri)}) center / contain no-repeat`;
  return (
    <>
      <div style={{ width: size, height: size, backgroundColor: color, mask, WebkitMask: mask }} />
      {/* Masks have no load event. */}
      <img src={uri} alt="" crossOrigin="anonymous" style={hidden} onLoad={onLoad} />
    </>
  );
}
