import Markdown, { type MarkdownProps } from "@/components/common/markdown/Markdown";
import { PrologueMarkdownRenderer } from "./PrologueMarkdownRenderer";

/** The preview of a story's beginning. */
export const PrologueMarkdown = (props: MarkdownProps) => (
  <Markdown {...props} MarkdownRendererClass={PrologueMarkdownRenderer} />
);
