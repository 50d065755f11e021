/*
 * Renders markdown as story text. The text method picks the weight and font of a run, sends its
 * content through renderContent and gives the result to the inherited renderBody; raw HTML takes
 * the same path. Emphasis instead passes its children to redrawRun with just the props that
 * differ. Subclasses change the look by overriding renderContent or single block methods.
 */
import type { ReactNode } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import type { TypoSize } from "@/components/common/design/tokens/typography";
import { BlockQuoteUI } from "@/components/common/markdown/blocks/BlockQuoteUI";
import { CodeBlockUI } from "@/components/common/markdown/blocks/CodeBlockUI";
import type { MarkdownStyle } from "@/components/common/markdown/core/getStyles";
import { NovelUIImageView } from "@/components/common/markdown/images";
import Markdown, { type MarkdownProps } from "@/components/common/markdown/Markdown";
import { MarkdownRenderer } from "@/components/common/markdown/MarkdownRenderer";
import { renderShortcutTokensInline } from "@/components/common/markdown/shortcutTokens";

const MARKER_BOX = { marginLeft: 12, marginRight: -8 };

/** Story text in the user's font, with full-width images. */
export class NovelUIMarkdownRenderer extends MarkdownRenderer {
  /**
   * The side padding of text and code. The blockquote method uses the same value to shift its text
   * back.
   */
  protected override readonly inset: number = 16;
  protected override readonly bodySize: TypoSize = "md";
  /**
   * Must stand after inset, since field initialisers run in order. A subclass that redefines inset
   * has to redefine this too, because its own fields are set only after this line has read 16.
   */
  protected override readonly tableMargin = this.inset;

  protected override get markerProps() {
    return { markerBoxStyle: MARKER_BOX };
  }

  override text(content: ReactNode, style?: MarkdownStyle): ReactNode {
    // Story text knows two weights: "bold" becomes semibold, and everything else, a missing style
    // included, becomes regular.
    const weight = style?.fontWeight === "bold" ? "semibold" : "regular";
    return this.renderBody(this.renderContent(content), {
      size: this.bodySize,
      weight,
      fontFamily: this.getCustomFontFamily(weight),
      textDecorationLine: style?.textDecorationLine,
      // A nested run is inside a text that has the padding.
      ph: typeof content === "string" ? undefined : this.inset,
    });
  }

  protected renderContent(content: ReactNode): ReactNode {
    // The hook for subclasses that treat the content of a run differently.
    return renderShortcutTokensInline(content);
  }

  override html(raw: string, style?: MarkdownStyle): ReactNode {
    // Raw HTML is not interpreted; its source is shown as text.
    return this.text(raw, style);
  }

  override em(children: ReactNode): ReactNode {
    return this.redrawRun(children, {
      fontColor: this.props.isUserMessage ? this.theme.lineGray1 : "lineGray2",
    });
  }

  override strong(children: ReactNode): ReactNode {
    // Weight and family change together, because the novel fonts are named by weight.
    return this.redrawRun(children, { weight: "semibold", fontFamily: this.getCustomFontFamily("semibold") });
  }

  override code(text: string, lang?: string): ReactNode {
    return (
      <VStack key={this.getKey()} alignSelf="stretch" ph={this.inset} zIndex={1}>
        <CodeBlockUI code={text} lang={lang} fontFamily={this.getCustomFontFamily("regular")} />
      </VStack>
    );
  }

  override image(uri: string, alt?: string): ReactNode {
    if (this.props.hideImage) return null;
    return (
      <VStack key={this.getKey()} pb={12}>
        <NovelUIImageView uri={uri} alt={alt} />
      </VStack>
    );
  }

  override blockquote(children: ReactNode): ReactNode {
    // The text method pads content that isn't a plain string by the inset. The negative shift of
    // the same size offsets that padding within the quote.
    return (
      <BlockQuoteUI key={this.getKey()} innerTextTranslateX={-this.inset}>
        {children}
      </BlockQuoteUI>
    );
  }
}

export const NovelUIMarkdown = (props: MarkdownProps) => (
  <Markdown {...props} MarkdownRendererClass={NovelUIMarkdownRenderer} />
);
