/*
 * Renders markdown through the shared component, but hands it a renderer subclass with its own
 * body size and its own look for bold runs.
 */
import type { ReactNode } from "react";
import type { TypoSize } from "@/components/common/design/tokens/typography";
import Markdown, { type MarkdownProps } from "@/components/common/markdown/Markdown";
import { MarkdownRenderer } from "@/components/common/markdown/MarkdownRenderer";

class MessageRecommendationMarkdownRenderer extends MarkdownRenderer {
  protected override readonly bodySize: TypoSize = "md";

  /**
   * Redraws the children it is given; weight and font family both say semibold and should change
   * together.
   */
  override strong(children: ReactNode): ReactNode {
    return this.redrawRun(children, { weight: "semibold", fontFamily: this.getCustomFontFamily("semibold") });
  }
}

export const MessageRecommendationMarkdown = (props: MarkdownProps) => (
  <Markdown {...props} MarkdownRendererClass={MessageRecommendationMarkdownRenderer} />
);
