/*
 * Changes how the story chat's markdown renderer draws images and inherits the rest. Images get
 * the epilogue's picture view, with rounded corners and the padding passed in the renderer's
 * props.
 */
import type { ReactNode } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import { MarkdownRendererForStoryChat } from "@/components/common/markdown/novel/MarkdownForStoryChat";
import { EpilogueImageView } from "./EpilogueImageView";

const CORNER = 7;

export class MarkdownRendererForEpilogue extends MarkdownRendererForStoryChat {
  override image(uri: string, alt?: string): ReactNode {
    // Null leaves no gap, as the bottom padding belongs to the wrapper below.
    if (this.props.hideImage) return null;
    return (
      <VStack key={this.getKey()} pb={12} alignItems="center">
        <EpilogueImageView
          uri={uri}
          alt={alt}
          containerPadding={this.props.containerPadding}
          borderRadius={CORNER}
        />
      </VStack>
    );
  }
}
