import { useState } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { CustomTokenizer } from "./CustomTokenizer";
import { fixNestedEmphasis } from "./core/fixNestedEmphasis";
import type { MarkdownStyles } from "./core/getStyles";
import { MarkdownElements } from "./MarkdownElements";
import { MarkdownRenderer } from "./MarkdownRenderer";
import type { MarkdownRendererProps } from "./MarkdownRendererProps";
import type { NovelFontId } from "./novelFonts";
import { escapeShortcutTokensForMarked } from "./shortcutTokens/escapeShortcutTokensForMarked";
import { TextBoundary } from "./TextBoundary";
import { useMarkdown } from "./useMarkdown";
import { type MarkdownRendererClass, useMarkdownRenderer } from "./useMarkdownRenderer";

export type MarkdownProps = MarkdownRendererProps & {
  /** The markdown source. While an answer streams in, pass the whole text so far each time. */
  contents: string;
  /** More text will follow: what is emphasised looks so from its first word, and no marks flash by. */
  isStreaming?: boolean;
  style?: StyleProp<ViewStyle>;
  styles?: MarkdownStyles;
  MarkdownRendererClass?: MarkdownRendererClass;
  novelFontId?: NovelFontId;
};

const { fullWidth } = StyleSheet.create({ fullWidth: { width: "100%" } });

function Content({
  contents,
  style,
  styles,
  MarkdownRendererClass = MarkdownRenderer,
  novelFontId,
  hideImage,
  allowFontScaling = false,
  isStreaming,
  ...props
}: MarkdownProps) {
  const renderer = useMarkdownRenderer(
    MarkdownRendererClass,
    { ...props, allowFontScaling, hideImage: Boolean(hideImage) },
    novelFontId,
  );
  const [tokenizer] = useState(() => new CustomTokenizer());
  const elements = useMarkdown(fixNestedEmphasis(escapeShortcutTokensForMarked(contents)), {
    inlineRules: { link: props.shouldRenderOgPreview },
    renderer,
    styles,
    tokenizer,
    isStreaming,
  });
  return <MarkdownElements elements={elements} style={[fullWidth, style]} />;
}

/** Draws markdown: story text, messages, posts, notices. Whatever a text holds, it harms nothing around it. */
export default function Markdown(props: MarkdownProps) {
  return (
    <TextBoundary contents={props.contents}>
      <Content {...props} />
    </TextBoundary>
  );
}
