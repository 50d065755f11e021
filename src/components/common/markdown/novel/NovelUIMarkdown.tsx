import Markdown, { type MarkdownProps } from "@/components/common/markdown/Markdown";
import { NovelUIMarkdownRenderer } from "./NovelUIMarkdownRenderer";

/** The text of a story's messages. */
export const NovelUIMarkdown = (props: MarkdownProps) => (
  <Markdown {...props} MarkdownRendererClass={NovelUIMarkdownRenderer} />
);
