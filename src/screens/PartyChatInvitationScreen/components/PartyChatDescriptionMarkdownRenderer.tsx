import type { ReactNode } from "react";
import { CommonImage } from "@/components/common/images/CommonImage";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { DescriptionMarkdownRenderer } from "@/components/content/ContentDetailDescription";

/** The card's margins, without and within. */
const MARGINS = 48;

const CardPicture = ({ uri, alt }: { uri: string; alt?: string }) => (
  <CommonImage uri={uri} width={useWindowFrame().width - MARGINS} noAnimation accessibilityLabel={alt} />
);

/** A work's description on the card of an invitation. */
export class PartyChatDescriptionMarkdownRenderer extends DescriptionMarkdownRenderer {
  override image(uri: string, alt?: string): ReactNode {
    return this.props.hideImage ? null : <CardPicture key={this.getKey()} uri={uri} alt={alt} />;
  }
}
