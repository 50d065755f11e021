/*
 * Splits rendered elements into pictures and the rest, both in their original order, by descending
 * into wrappers whose children are a list. The given elements are not changed.
 */
import { cloneElement, isValidElement, type ReactElement, type ReactNode } from "react";
import { PrologueImage } from "@/components/common/markdown/images/PrologueImage";

type Parts = { rest: ReactNode[]; images: ReactElement[] };

/** Parts pictures from what stands around them; what held nothing else goes too. */
export function takeOutImages(nodes: ReactNode[]): Parts {
  const rest: ReactNode[] = [];
  const images: ReactElement[] = [];
  for (const node of nodes) {
    const children = isValidElement<{ children?: ReactNode }>(node) ? node.props.children : undefined;
    if (isValidElement(node) && node.type === PrologueImage) {
      images.push(node);
    } else if (isValidElement<{ children?: ReactNode }>(node) && Array.isArray(children)) {
      const inner = takeOutImages(children);
      images.push(...inner.images);
      // A wrapper around [text, picture] becomes a clone around [text], one around [picture] is
      // dropped, and one without pictures stays the same element.
      if (inner.images.length === 0) rest.push(node);
      else if (inner.rest.length > 0) rest.push(cloneElement(node, { children: inner.rest }));
    } else {
      rest.push(node);
    }
  }
  return { rest, images };
}
