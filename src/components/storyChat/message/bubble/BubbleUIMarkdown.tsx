/*
 * Passes its props to the shared Markdown and fixes the bubble renderer after the spread.
 */
import { BubbleUIMarkdownRenderer } from "@/components/chat/ChatBubbleView";
import Markdown, { type MarkdownProps } from "@/components/common/markdown/Markdown";

export const BubbleUIMarkdown = (props: MarkdownProps) => (
  <Markdown {...props} MarkdownRendererClass={BubbleUIMarkdownRenderer} />
);
