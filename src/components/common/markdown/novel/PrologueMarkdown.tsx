/*
 * Renders a prologue in the story chat style with its own image element. By the time a quote is
 * drawn, its children already exist as elements, so extractImages walks through them and the quote
 * is built from what remains, with the images after it. Images are recognised by their component,
 * so the image method has to return a bare PrologueImage.
 */
import { cloneElement, Fragment, isValidElement, type ReactElement, type ReactNode } from "react";
import { PrologueImage } from "@/components/common/markdown/images";
import Markdown, { type MarkdownProps } from "@/components/common/markdown/Markdown";
import { MarkdownRendererForStoryChat } from "./MarkdownForStoryChat";

type Parts = { rest: ReactNode[]; images: ReactElement[] };

/** Separates images from the other elements and drops wrappers that only had images. */
function extractImages(nodes: ReactNode[]): Parts {
  const rest: ReactNode[] = [];
  const images: ReactElement[] = [];
  for (const node of nodes) {
    const children = isValidElement<{ children?: ReactNode }>(node) ? node.props.children : undefined;
    if (isValidElement(node) && node.type === PrologueImage) {
      images.push(node);
    } else if (isValidElement<{ children?: ReactNode }>(node) && Array.isArray(children)) {
      // A paragraph with an image between two strings is cloned with the two strings, and one with
      // nothing but an image disappears. Without images the node itself is kept, not a copy.
      const inner = extractImages(children);
      images.push(...inner.images);
      if (inner.images.length === 0) rest.push(node);
      else if (inner.rest.length > 0) rest.push(cloneElement(node, { children: inner.rest }));
    } else {
      rest.push(node);
    }
  }
  return { rest, images };
}

/** Renders a quote's images below it at full width. */
class PrologueMarkdownRenderer extends MarkdownRendererForStoryChat {
  override image(uri: string, alt?: string): ReactNode {
    // Doesn't consult hideImage, unlike the parent's method.
    return <PrologueImage key={this.getKey()} uri={uri} alt={alt} />;
  }

  override blockquote(children: ReactNode): ReactNode {
    // A lone child is wrapped, since extractImages takes a list. The images get new keys below, as
    // they may come from different wrappers and now stand in one list.
    const { rest, images } = extractImages(Array.isArray(children) ? children : [children]);
    return (
      <Fragment key={this.getKey()}>
        {rest.length > 0 && super.blockquote(rest)}
        {images.map((image, index) => cloneElement(image, { key: index }))}
      </Fragment>
    );
  }
}

export const PrologueMarkdown = (props: MarkdownProps) => (
  <Markdown {...props} MarkdownRendererClass={PrologueMarkdownRenderer} />
);
