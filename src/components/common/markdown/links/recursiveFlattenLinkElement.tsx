/*
 * Holds the shared look of links and puts it on elements that are already rendered.
 */
import { cloneElement, isValidElement, type ReactNode } from "react";
import type { TypoProps } from "@/components/common/design/Typo";

export const LINK_TYPOGRAPHY = {
  fontColor: "blue",
  leading: "paragraph",
  size: "md",
  weight: "regular",
  textDecorationLine: "underline",
} as const satisfies Partial<TypoProps>;

/** Redraws every element of a list, nested lists included, as link text. */
export function recursiveFlattenLinkElement(
  children: ReactNode[],
  press: Partial<TypoProps>,
  fontFamily?: string,
): ReactNode[] {
  return children.map((child, index) => {
    if (Array.isArray(child)) return recursiveFlattenLinkElement(child, press, fontFamily);
    // Strings, numbers and null have no props to change.
    if (!isValidElement<TypoProps>(child)) return child;
    // Later spreads win: press can override the typography, and both replace the element's own
    // props. An undefined fontFamily replaces the element's own as well.
    return cloneElement(child, { ...LINK_TYPOGRAPHY, ...press, fontFamily, key: index });
  });
}
