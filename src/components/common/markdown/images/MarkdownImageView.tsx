/*
 * Draws a rounded image that is narrower than the window and opens in the viewer when pressed.
 */
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { FittingImage } from "./FittingImage";
import type { MarkdownImageProps } from "./MarkdownImageProps";
import { useOpenMarkdownImage } from "./useOpenMarkdownImage";

type Props = MarkdownImageProps & { containerPadding?: number };

/** A rounded picture, set in from the sides. */
export function MarkdownImageView({ containerPadding = 72, ...props }: Props) {
  // `FittingImage` treats the result as a maximum: a window of 390 gives 318, or less in a narrow
  // parent.
  const { width } = useWindowFrame();
  const open = useOpenMarkdownImage(props.uri, { screen_name: "ChatScreen" });
  return <FittingImage {...props} width={width - containerPadding} borderRadius={12} onPress={open} />;
}
