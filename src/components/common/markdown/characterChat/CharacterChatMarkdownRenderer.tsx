/*
 * Draws the texts of a chat with one character at medium size, and in another colour when the
 * message is the user's. It replaces two steps of the general renderer: plain text, and the custom
 * token of the tilde.
 */
import type { ReactNode } from "react";
import { Typo } from "@/components/common/design/Typo";
import type { TypoSize } from "@/components/common/design/tokens/typography";
import type { MarkdownStyle } from "@/components/common/markdown/core/getStyles";
import type { CustomArgs } from "@/components/common/markdown/core/Renderer";
import { MarkdownRenderer } from "@/components/common/markdown/MarkdownRenderer";

/** The text of a chat with one character. */
export class CharacterChatMarkdownRenderer extends MarkdownRenderer {
  protected override readonly bodySize: TypoSize = "md";

  /**
   * Of the style, just bold and the decoration line are used, and bold becomes semibold.
   */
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
    // Any other custom token draws nothing.
    if (identifier !== "tilde") return null;
    return this.drawBody(text, {
      fontColor: this.props.isUserMessage ? "whiteAllMode" : undefined,
      allowFontScaling: true,
    });
  }
}
