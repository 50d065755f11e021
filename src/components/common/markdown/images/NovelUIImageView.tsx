/*
 * Draws an image up to the window's full width that opens in the viewer when pressed.
 */
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { FittingImage } from "./FittingImage";
import type { MarkdownImageProps } from "./MarkdownImageProps";
import { useOpenMarkdownImage } from "./useOpenMarkdownImage";

/** A picture from edge to edge. */
export function NovelUIImageView(props: MarkdownImageProps) {
  const { width } = useWindowFrame();
  // Without a screen, the logged event carries no `screen_name`.
  const open = useOpenMarkdownImage(props.uri);
  return <FittingImage {...props} width={width} onPress={open} />;
}
