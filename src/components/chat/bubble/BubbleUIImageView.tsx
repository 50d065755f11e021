import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import {
  FittingImage,
  type MarkdownImageProps,
  useOpenMarkdownImage,
} from "@/components/common/markdown/images";

type Props = MarkdownImageProps & {
  /** What the list and the bubble leave free at both sides. */
  containerPadding?: number;
};

export function BubbleUIImageView({ containerPadding = 56, ...props }: Props) {
  const { width } = useWindowFrame();
  const open = useOpenMarkdownImage(props.uri);
  return <FittingImage {...props} width={width - containerPadding} borderRadius={12} onPress={open} />;
}
