import type { Tokens } from "marked";
import { type ReactNode, useState } from "react";
import { Typo } from "@/components/common/design/Typo";
import type { TypoSize } from "@/components/common/design/tokens/typography";
import type { MarkdownStyle } from "@/components/common/markdown/core/getStyles";
import { useMarkdown } from "@/components/common/markdown/core/Markdown";
import type { CustomArgs } from "@/components/common/markdown/core/Renderer";
import { lexTilde, StoryTokenizer } from "@/components/common/markdown/core/StoryTokenizer";
import type { MarkdownProps } from "@/components/common/markdown/Markdown";
import { MarkdownRenderer } from "@/components/common/markdown/MarkdownRenderer";
import {
  MarkdownElements,
  TextBoundary,
  useMarkdownRenderer,
} from "@/components/common/markdown/useMarkdownRenderer";

class CharacterChatMarkdownRenderer extends MarkdownRenderer {
  protected override readonly bodySize: TypoSize = "md";

  override text(content: ReactNode, style?: MarkdownStyle): ReactNode {
    return (
      <Typo
        key={this.getKey()}
        size="md"
        leading="paragraph"
        weight={style?.fontWeight === "bold" ? "semibold" : "regular"}
        fontColor={this.props.isUserMessage ? "whiteAllMode" : undefined}
        textDecorationLine={style?.textDecorationLine}
        allowFontScaling
      >
        {content}
      </Typo>
    );
  }

  override custom(identifier: string, _raw: string, _children: ReactNode[], { text }: CustomArgs): ReactNode {
    if (identifier !== "tilde") return null;
    return this.renderBody(text, {
      fontColor: this.props.isUserMessage ? "whiteAllMode" : undefined,
      allowFontScaling: true,
    });
  }
}

class CustomTokenizer extends StoryTokenizer {
  override del(src: string, maskedSrc: string, prevChar?: string): Tokens.Del | undefined {
    return (lexTilde(src) as never) ?? super.del(src, maskedSrc, prevChar);
  }
}

type Props = Omit<MarkdownProps, "allowFontScaling" | "containerPadding" | "novelFontId">;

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

export default function Markdown(props: Props) {
  return (
    <TextBoundary contents={props.contents}>
      <Content {...props} />
    </TextBoundary>
  );
}
