/*
 * Draws a link's content in the link typography. A plain string gets its own text element, a list
 * is restyled element by element, and anything else, such as a single element, comes back
 * untouched.
 */
import type { ReactNode } from "react";
import { Typo, type TypoProps } from "@/components/common/design/Typo";
import { LINK_TYPOGRAPHY, recursiveFlattenLinkElement } from "./recursiveFlattenLinkElement";

export type MarkdownLinkProps = {
  children?: ReactNode;
  /** What makes a text a link. */
  press: Partial<TypoProps>;
  fontFamily?: string;
};

export function NormalMarkdownLink({ children, press, fontFamily }: MarkdownLinkProps) {
  if (Array.isArray(children)) return recursiveFlattenLinkElement(children, press, fontFamily);
  if (typeof children !== "string") return children;
  return (
    <Typo {...LINK_TYPOGRAPHY} {...press} fontFamily={fontFamily}>
      {children}
    </Typo>
  );
}
