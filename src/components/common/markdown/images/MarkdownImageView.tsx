import { CommonImage } from "@/components/common/images/CommonImage";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { Device } from "@/platform/Device";
import type { MarkdownImageProps } from "./MarkdownImageProps";
import { useOpenMarkdownImage } from "./useOpenMarkdownImage";

const TABLET_WIDTH = 375;

/** A rounded picture, set in from the sides. */
export function MarkdownImageView({
  uri,
  alt,
  metadata,
  containerPadding = 72,
}: MarkdownImageProps & { containerPadding?: number }) {
  const { width } = useWindowFrame();
  const open = useOpenMarkdownImage(uri, { screen_name: "ChatScreen" });
  return (
    <CommonImage
      uri={uri}
      accessibilityLabel={alt}
      metadata={metadata}
      width={Device.select({ mobile: width - containerPadding, tablet: TABLET_WIDTH })}
      borderRadius={12}
      onPress={open}
    />
  );
}
