/*
 * Draws a full-width image whose press is logged under the chat screen and opens the viewer.
 */
import { FullWidthImage } from "./FullWidthImage";
import type { MarkdownImageProps } from "./MarkdownImageProps";
import { useOpenMarkdownImage } from "./useOpenMarkdownImage";

export function StoryChatImageView(props: MarkdownImageProps) {
  const open = useOpenMarkdownImage(props.uri, { screen_name: "ChatScreen" });
  return <FullWidthImage {...props} onPress={open} />;
}
