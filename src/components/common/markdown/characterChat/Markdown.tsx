/*
 * Turns a piece of a chat message into elements, using the chat's own renderer and tokenizer by
 * default. The parsing happens in an inner component, inside a boundary that shows the typed text
 * if drawing fails.
 */
import { useState } from "react";
import { useMarkdown } from "@/components/common/markdown/core/Markdown";
import type { MarkdownProps } from "@/components/common/markdown/Markdown";
import { MarkdownElements } from "@/components/common/markdown/MarkdownElements";
import { TextBoundary } from "@/components/common/markdown/TextBoundary";
import { useMarkdownRenderer } from "@/components/common/markdown/useMarkdownRenderer";
import { CharacterChatMarkdownRenderer } from "./CharacterChatMarkdownRenderer";
import { CustomTokenizer } from "./CustomTokenizer";

type Props = Omit<MarkdownProps, "allowFontScaling" | "containerPadding" | "novelFontId">;

/**
 * Kept apart from Markdown because an error boundary catches just what is thrown below it, which
 * includes these hooks.
 */
function Content({
  contents,
  style,
  styles,
  MarkdownRendererClass = CharacterChatMarkdownRenderer,
  hideImage,
  isStreaming,
  ...props
}: Props) {
  const renderer = useMarkdownRenderer(MarkdownRendererClass, { ...props, hideImage: Boolean(hideImage) });
  // Created once and kept for the component's lifetime, so each render passes the same tokenizer.
  const [tokenizer] = useState(() => new CustomTokenizer());
  const elements = useMarkdown(contents, {
    inlineRules: { link: props.shouldRenderOgPreview },
    renderer,
    styles,
    tokenizer,
    isStreaming,
  });
  return <MarkdownElements elements={elements} style={style} />;
}

/** A piece of a message in a chat with one character. */
export default function Markdown(props: Props) {
  return (
    <TextBoundary contents={props.contents}>
      <Content {...props} />
    </TextBoundary>
  );
}
