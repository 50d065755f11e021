/*
 * Adapts the novel renderer to story chat. The parent class still lays out text, emphasis and
 * quotes, while this one changes the body props, the code spacing and the image view. The
 * component sets the renderer class after spreading its props, so a caller can't replace it.
 */
import type { ReactNode } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import type { TypoProps } from "@/components/common/design/Typo";
import { CodeBlockUI } from "@/components/common/markdown/blocks/CodeBlockUI";
import { StoryChatImageView } from "@/components/common/markdown/images";
import Markdown, { type MarkdownProps } from "@/components/common/markdown/Markdown";
import { NovelUIMarkdownRenderer } from "./NovelUIMarkdown";

/** Always follows the system's text size. */
export class MarkdownRendererForStoryChat extends NovelUIMarkdownRenderer {
  protected override get bodyProps(): Partial<TypoProps> {
    // Stands after the spread, so that it wins over an allowFontScaling from the parent's props.
    return { ...super.bodyProps, allowFontScaling: true };
  }

  /**
   * The parent's text method calls this. Returning the content as it is leaves out the shortcut
   * token rendering done there.
   */
  protected override renderContent(content: ReactNode): ReactNode {
    return content;
  }

  override code(text: string, lang?: string): ReactNode {
    return (
      <VStack key={this.getKey()} width="100%" ph={12} mv={8} zIndex={1}>
        <CodeBlockUI code={text} lang={lang} fontFamily={this.getCustomFontFamily("regular")} />
      </VStack>
    );
  }

  override image(uri: string, alt?: string): ReactNode {
    if (this.props.hideImage) return null;
    return (
      <VStack key={this.getKey()} pb={12}>
        <StoryChatImageView uri={uri} alt={alt} />
      </VStack>
    );
  }
}

export const MarkdownForStoryChat = (props: MarkdownProps) => (
  <Markdown {...props} MarkdownRendererClass={MarkdownRendererForStoryChat} />
);
