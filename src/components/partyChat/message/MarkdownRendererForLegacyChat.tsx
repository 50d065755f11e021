import type { ReactNode } from "react";
import { BubbleUIMarkdownRenderer } from "@/components/chat/ChatBubbleView";
import { isFirstPartyImageUrl } from "@/services/links/imageUrls";
import { LegacyChatImageView } from "./LegacyChatImageView";

/** A party's texts. What one member writes, also where an answer repeats it, loads nothing from strangers' hosts. */
export class MarkdownRendererForLegacyChat extends BubbleUIMarkdownRenderer {
  override image(uri: string, alt?: string): ReactNode {
    const { containerPadding, hideImage } = this.props;
    if (hideImage) return null;
    if (!isFirstPartyImageUrl(uri)) return alt ? this.drawBody(alt, { fontColor: "lineGray3" }) : null;
    return (
      <LegacyChatImageView key={this.getKey()} uri={uri} alt={alt} containerPadding={containerPadding} />
    );
  }
}
