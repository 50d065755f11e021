import Markdown, { type MarkdownProps } from "@/components/common/markdown/Markdown";
import { BubbleUIMarkdownRenderer } from "@/components/chat/bubble/BubbleUIMarkdownRenderer";

export const BubbleUIMarkdown = (props: MarkdownProps) => (
  <Markdown {...props} MarkdownRendererClass={BubbleUIMarkdownRenderer} />
);
