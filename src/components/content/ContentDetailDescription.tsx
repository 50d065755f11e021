/*
 * Shows a work's description as Markdown inside a collapsible section with a heading. The Markdown
 * component is handed a renderer class, whose overrides turn text, pictures, code and quotes into
 * this app's components. For one genre a fixed notice follows the description within the same
 * collapsible content.
 */
import type { ReactNode } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { CommonImage } from "@/components/common/images/CommonImage";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { BlockQuoteUI } from "@/components/common/markdown/blocks/BlockQuoteUI";
import { CodeBlockUI } from "@/components/common/markdown/blocks/CodeBlockUI";
import type { MarkdownStyle } from "@/components/common/markdown/core/getStyles";
import Markdown from "@/components/common/markdown/Markdown";
import { MarkdownRenderer } from "@/components/common/markdown/MarkdownRenderer";
import { Collapsable } from "./CollapsableView";

const BLOCK_MARGIN = 3;

/**
 * A component of its own because hooks can't be called from the methods of the renderer class. The
 * picture follows the window frame: a frame 390 wide gives a picture of 350.
 */
const WidePicture = ({ uri, alt }: { uri: string; alt?: string }) => (
  <CommonImage uri={uri} width={useWindowFrame().width - 40} noAnimation accessibilityLabel={alt} />
);

export class DescriptionMarkdownRenderer extends MarkdownRenderer {
  protected override readonly tableMargin = BLOCK_MARGIN;

  /**
   * Bold becomes "semibold", and other weights or a missing style become "regular". The key lets
   * React tell sibling nodes apart.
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
   * With hideImage set, the picture leaves nothing behind, not even its alternative text.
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
      <BlockQuoteUI key={this.getKey()} ml={BLOCK_MARGIN}>
        {children}
      </BlockQuoteUI>
    );
  }
}

/**
 * Drawn with Typo and not through Markdown, so the leading asterisk appears as a plain character.
 */
const fanficGuideline =
  "*해당 IP의 2차 창작 가이드라인을 준수하였습니다. 이를 어길 시 발생하는 모든 책임은 제작자 본인에게 있으며, 원저작자의 요청에 따라 해당 2차 창작물은 차단, 삭제, 블라인드 처리될 수 있음을 확인하였습니다.";

/**
 * The notice appears only if genreType is exactly "fanfic"; a missing genre shows the description
 * alone.
 */
export const ContentDetailDescription = ({ text, genreType }: { text: string; genreType?: string }) => (
  <Collapsable
    header={
      <Typo size="lg" weight="semibold" role="heading">
        상세 설명
      </Typo>
    }
    content={
      <>
        <Markdown contents={text} MarkdownRendererClass={DescriptionMarkdownRenderer} />
        {genreType === "fanfic" && (
          <Typo size="sm" weight="medium" leading="paragraph" fontColor="lineGray2">
            {fanficGuideline}
          </Typo>
        )}
      </>
    }
  />
);
