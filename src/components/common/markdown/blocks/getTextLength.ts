import { isValidElement, type ReactNode } from "react";

type TextProps = { children?: ReactNode; text?: string };

/** The length of all text in drawn elements, nested ones included. */
export function getTextLength(node: ReactNode): number {
  if (typeof node === "string") return node.length;
  if (Array.isArray(node)) return node.reduce((sum: number, each) => sum + getTextLength(each), 0);
  if (!isValidElement<TextProps>(node)) return 0;
  return getTextLength(node.props.children) + (node.props.text?.length ?? 0);
}
