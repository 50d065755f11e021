import Markdown, { type MarkdownProps } from "@/components/common/markdown/Markdown";
import { MarkdownRendererForStoryChat } from "./MarkdownRendererForStoryChat";

/** Story text that follows the system's text size. */
export const MarkdownForStoryChat = (props: MarkdownProps) => (
  <Markdown {...props} MarkdownRendererClass={MarkdownRendererForStoryChat} />
);
