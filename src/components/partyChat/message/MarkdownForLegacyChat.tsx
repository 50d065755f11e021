/*
 * Renders markdown with the party renderer; callers can switch off font scaling but not replace
 * the renderer.
 */
import Markdown, { type MarkdownProps } from "@/components/common/markdown/Markdown";
import { MarkdownRendererForLegacyChat } from "./MarkdownRendererForLegacyChat";

export const MarkdownForLegacyChat = (props: MarkdownProps) => (
  <Markdown allowFontScaling {...props} MarkdownRendererClass={MarkdownRendererForLegacyChat} />
);
