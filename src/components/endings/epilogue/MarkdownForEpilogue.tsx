import Markdown, { type MarkdownProps } from "@/components/common/markdown/Markdown";
import { MarkdownRendererForEpilogue } from "./MarkdownRendererForEpilogue";

/** The text of an epilogue. */
export const MarkdownForEpilogue = (props: MarkdownProps) => (
  <Markdown {...props} MarkdownRendererClass={MarkdownRendererForEpilogue} />
);
