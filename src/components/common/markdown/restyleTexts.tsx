/*
 * Walks through rendered elements and clones each with the change, ending at those whose child is
 * a plain string.
 */
import { cloneElement, isValidElement, type ReactNode } from "react";
import type { TypoProps } from "@/components/common/design/Typo";

/** Changes the props of all texts within rendered elements. */
export function restyleTexts(node: ReactNode, change: Partial<TypoProps>): ReactNode {
  if (Array.isArray(node)) return node.map((each) => restyleTexts(each, change));
  if (!isValidElement<TypoProps>(node)) return node;
  const { children } = node.props;
  // Wrappers on the way receive the change too, so it should hold only props that they can take.
  return cloneElement(
    node,
    typeof children === "string" ? change : { ...change, children: restyleTexts(children, change) },
  );
}
