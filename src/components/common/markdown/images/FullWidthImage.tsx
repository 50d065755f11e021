/*
 * Draws an image as wide as the window on phones and at a fixed width on tablets.
 */
import { CommonImage } from "@/components/common/images/CommonImage";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { Device } from "@/platform/Device";
import type { MarkdownImageProps } from "./MarkdownImageProps";

const TABLET_WIDTH = 375;

/** A picture from edge to edge. */
export function FullWidthImage({
  uri,
  alt,
  metadata,
  onPress,
}: MarkdownImageProps & { onPress: () => void }) {
  // Nothing is measured here, so a narrower parent doesn't shrink the image; `FittingImage` does
  // that.
  const { width } = useWindowFrame();
  return (
    <CommonImage
      uri={uri}
      accessibilityLabel={alt}
      metadata={metadata}
      width={Device.select({ mobile: width, tablet: TABLET_WIDTH })}
      onPress={onPress}
    />
  );
}
