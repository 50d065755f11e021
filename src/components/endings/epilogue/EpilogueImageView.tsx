/*
 * Shows a picture at the width of the window frame less the container's padding, and opens it on a
 * press.
 */
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import {
  FittingImage,
  type MarkdownImageProps,
  useOpenMarkdownImage,
} from "@/components/common/markdown/images";

type Props = MarkdownImageProps & { borderRadius?: number; containerPadding?: number };

/** A picture in an epilogue. */
export function EpilogueImageView({ borderRadius = 0, containerPadding = 0, ...props }: Props) {
  // In a frame 390 wide with a padding of 32, the picture gets 358.
  const { width } = useWindowFrame();
  const open = useOpenMarkdownImage(props.uri);
  return (
    <FittingImage {...props} width={width - containerPadding} borderRadius={borderRadius} onPress={open} />
  );
}
