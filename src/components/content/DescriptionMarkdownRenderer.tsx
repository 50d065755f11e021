/*
 * Turns the pieces of a parsed Markdown text into this app's components by overriding methods of
 * the general renderer. Text, pictures, code blocks and quotes get their own look here; whatever
 * isn't overridden keeps the inherited behaviour. Each node built here takes its key from getKey,
 * as React needs keys to tell siblings apart.
 */
import type { ReactNode } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { CommonImage } from "@/components/common/images/CommonImage";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { BlockQuoteUI } from "@/components/common/markdown/blocks/BlockQuoteUI";
import { CodeBlockUI } from "@/components/common/markdown/blocks/CodeBlockUI";
import type { MarkdownStyle } from "@/components/common/markdown/core/getStyles";
import { MarkdownRenderer } from "@/components/common/markdown/MarkdownRenderer";

/**
 * Shared by tables and quotes, so the two stay aligned when it changes.
 */
const MARGIN = 3;

/**
 * Reads the frame width through a hook, which the class methods below can't do. A frame of 390
 * gives a picture 350 wide.
 */
const WidePicture = ({ uri, alt }: { uri: string; alt?: string }) => (
  <CommonImage uri={uri} width={useWindowFrame().width - 40} noAnimation accessibilityLabel={alt} />
);

/** The text of a work's description. */
export class DescriptionMarkdownRenderer extends MarkdownRenderer {
  protected override readonly tableMargin = MARGIN;

  /**
   * Only "bold" is drawn heavier; a missing style gives regular text without decoration.
   */
  override text(content: ReactNode, style?: MarkdownStyle): ReactNode {
    return (
      <Typo
        key={this.getKey()}
        size="base"
        leading="paragraph"
        weight={style?.fontWeight === "bold" ? "semibold" : "regular"}
        fontColor={this.props.isUserMessage ? "whiteAllMode" : undefined}
        textDecorationLine={style?.textDecorationLine}
      >
        {content}
      </Typo>
    );
  }

  /**
   * Returns null when pictures are hidden, so no gap is held for them.
   */
  override image(uri: string, alt?: string): ReactNode {
    return this.props.hideImage ? null : <WidePicture key={this.getKey()} uri={uri} alt={alt} />;
  }

  override code(text: string, lang?: string): ReactNode {
    return (
      <VStack key={this.getKey()} mv={8}>
        <CodeBlockUI code={text} lang={lang} />
      </VStack>
    );
  }

  override blockquote(children: ReactNode): ReactNode {
    return (
      <BlockQuoteUI key={this.getKey()} ml={MARGIN}>
        {children}
      </BlockQuoteUI>
    );
  }
}
