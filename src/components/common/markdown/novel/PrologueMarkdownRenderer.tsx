/*
 * Draws a prologue like story chat, but with PrologueImage elements, which takeOutImages can find
 * within a quotation and lift out.
 */
import { cloneElement, Fragment, type ReactNode } from "react";
import { PrologueImage } from "@/components/common/markdown/images/PrologueImage";
import { MarkdownRendererForStoryChat } from "./MarkdownRendererForStoryChat";
import { takeOutImages } from "./takeOutImages";

/** Always shows its pictures; those of a quotation stand below it at their full width. */
export class PrologueMarkdownRenderer extends MarkdownRendererForStoryChat {
  override image(uri: string, alt?: string): ReactNode {
    // Returned without a wrapper, so that takeOutImages meets this very element type.
    return <PrologueImage key={this.getKey()} uri={uri} alt={alt} />;
  }

  override blockquote(children: ReactNode): ReactNode {
    // A quotation of pictures alone leaves rest empty, and then no quote is drawn around nothing.
    const { rest, images } = takeOutImages(Array.isArray(children) ? children : [children]);
    return (
      <Fragment key={this.getKey()}>
        {rest.length > 0 && super.blockquote(rest)}
        {images.map((image, index) => cloneElement(image, { key: index }))}
      </Fragment>
    );
  }
}
