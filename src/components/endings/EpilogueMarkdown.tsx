/*
 * Renders an epilogue's markdown with the story chat renderer, changing only how images are drawn.
 * Markdown receives the renderer class, whose image method returns an EpilogueImageView that fits
 * the window and opens the image on a press.
 */
import type { ReactNode } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import {
  FittingImage,
  type MarkdownImageProps,
  useOpenMarkdownImage,
} from "@/components/common/markdown/images";
import Markdown, { type MarkdownProps } from "@/components/common/markdown/Markdown";
import { MarkdownRendererForStoryChat } from "@/components/common/markdown/novel/MarkdownForStoryChat";

type Props = MarkdownImageProps & { borderRadius?: number; containerPadding?: number };

/**
 * A component of its own because it uses hooks, which a method of the renderer class can't call.
 * containerPadding is subtracted once, so it must cover both sides together: 390 wide with a
 * padding of 32 gives an image of 358.
 */
function EpilogueImageView({ borderRadius = 0, containerPadding = 0, ...props }: Props) {
  const { width } = useWindowFrame();
  const open = useOpenMarkdownImage(props.uri);
  return (
    <FittingImage {...props} width={width - containerPadding} borderRadius={borderRadius} onPress={open} />
  );
}

const IMAGE_RADIUS = 7;

class MarkdownRendererForEpilogue extends MarkdownRendererForStoryChat {
  override image(uri: string, alt?: string): ReactNode {
    if (this.props.hideImage) return null;
    return (
      <VStack key={this.getKey()} pb={12} alignItems="center">
        <EpilogueImageView
          uri={uri}
          alt={alt}
          containerPadding={this.props.containerPadding}
          borderRadius={IMAGE_RADIUS}
        />
      </VStack>
    );
  }
}

export const MarkdownForEpilogue = (props: MarkdownProps) => (
  <Markdown {...props} MarkdownRendererClass={MarkdownRendererForEpilogue} />
);
