import type { ReactNode } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import type { TypoSize } from "@/components/common/design/tokens/typography";
import { isFirstPartyImageUrl } from "@/services/links/imageUrls";
import { BlockQuoteUI } from "./blocks/BlockQuoteUI";
import { CodeBlockUI } from "./blocks/CodeBlockUI";
import type { MarkdownStyle } from "./core/getStyles";
import Markdown from "./Markdown";
import { MarkdownRenderer } from "./MarkdownRenderer";

const MARGIN = 3;

/** Smaller, bolder text. Feeds are written by users, so they load no images from other hosts. */
class FeedMarkdownRenderer extends MarkdownRenderer {
  protected override readonly bodySize: TypoSize = "sm";
  protected override readonly tableMargin = MARGIN;

  override text(content: ReactNode, style?: MarkdownStyle): ReactNode {
    return (
      <Typo
        key={this.getKey()}
        size="sm"
        leading="paragraph"
        weight={style?.fontWeight === "bold" ? "semibold" : "medium"}
        fontColor={this.props.isUserMessage ? "whiteAllMode" : undefined}
        textDecorationLine={style?.textDecorationLine}
      >
        {content}
      </Typo>
    );
  }

  override code(text: string, lang?: string): ReactNode {
    return (
      <VStack key={this.getKey()} width="100%">
        <CodeBlockUI code={text} lang={lang} />
      </VStack>
    );
  }

  override image(uri: string, alt?: string): ReactNode {
    if (isFirstPartyImageUrl(uri)) return super.image(uri, alt);
    return alt ? this.renderBody(alt, { fontColor: "lineGray3" }) : null;
  }

  override blockquote(children: ReactNode): ReactNode {
    return (
      <BlockQuoteUI key={this.getKey()} ml={MARGIN}>
        {children}
      </BlockQuoteUI>
    );
  }
}

export default function FeedMarkdown({ contents }: { contents: string }) {
  return <Markdown contents={contents} MarkdownRendererClass={FeedMarkdownRenderer} />;
}
