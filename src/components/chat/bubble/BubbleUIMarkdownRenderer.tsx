/*
 * Adapts the shared markdown renderer to chat bubbles by overriding how text, bold runs, code,
 * quotes and images are drawn. The base class calls for each piece and these methods return its
 * element; the props of the renderer decide the text colour, whether images appear and how much
 * width they leave free.
 */
import type { ReactNode } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import type { TypoSize } from "@/components/common/design/tokens/typography";
import { BlockQuoteUI } from "@/components/common/markdown/blocks/BlockQuoteUI";
import { CodeBlockUI } from "@/components/common/markdown/blocks/CodeBlockUI";
import type { MarkdownStyle } from "@/components/common/markdown/core/getStyles";
import { MarkdownRenderer } from "@/components/common/markdown/MarkdownRenderer";
import { renderShortcutTokensInline } from "@/components/common/markdown/shortcutTokens";
import { BubbleUIImageView } from "./BubbleUIImageView";

/** The text of a chat bubble, in the app's own face. */
export class BubbleUIMarkdownRenderer extends MarkdownRenderer {
  protected override readonly bodySize: TypoSize = "md";

  /**
   * Shortcut tokens are replaced before the body is drawn. Only the exact weight "bold" becomes
   * semibold, and any other weight is drawn as regular.
   */
  override text(content: ReactNode, style?: MarkdownStyle): ReactNode {
    return this.drawBody(renderShortcutTokensInline(content), {
      size: this.bodySize,
      weight: style?.fontWeight === "bold" ? "semibold" : "regular",
      fontColor: this.props.isUserMessage ? "whiteAllMode" : undefined,
      textDecorationLine: style?.textDecorationLine,
    });
  }

  /**
   * Redraws the run that is already rendered, so bold text gets the same semibold as in text().
   */
  override strong(children: ReactNode): ReactNode {
    return this.redrawRun(children, { weight: "semibold" });
  }

  override code(text: string, lang?: string): ReactNode {
    return (
      <VStack key={this.getKey()} alignSelf="stretch" zIndex={1}>
        <CodeBlockUI code={text} lang={lang} />
      </VStack>
    );
  }

  override blockquote(children: ReactNode): ReactNode {
    return (
      <BlockQuoteUI key={this.getKey()} ml={0}>
        {children}
      </BlockQuoteUI>
    );
  }

  /**
   * Hidden images leave nothing behind, not even their alt text. An undefined containerPadding
   * falls back to the 56 that BubbleUIImageView sets as its default.
   */
  override image(uri: string, alt?: string): ReactNode {
    if (this.props.hideImage) return null;
    const { containerPadding } = this.props;
    return <BubbleUIImageView key={this.getKey()} uri={uri} alt={alt} containerPadding={containerPadding} />;
  }
}
