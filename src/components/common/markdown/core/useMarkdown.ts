import type { Tokenizer } from "marked";
import { type ReactNode, useMemo } from "react";
import { BlockReader } from "./BlockReader";
import { getStyles, type MarkdownStyles, type MarkdownTheme } from "./getStyles";
import { Parser, type ParserOptions } from "./Parser";

export type MarkdownOptions = Omit<ParserOptions, "styles"> & {
  styles?: MarkdownStyles;
  colorScheme?: string | null;
  theme?: MarkdownTheme;
  tokenizer?: Tokenizer;
  /** More text will follow. */
  isStreaming?: boolean;
};

/** The elements of a markdown text, one for each block. A text that grows costs the work of its last block only. */
export function useMarkdown(value: string, options: MarkdownOptions = {}): ReactNode[] {
  const { styles, colorScheme, theme, baseUrl, inlineRules, renderer, restoreText, tokenizer } = options;
  const { isStreaming } = options;
  const hasLinkRule = inlineRules?.link === true;
  // The reader holds what is drawn already: a new one would draw everything again.
  const reader = useMemo(() => {
    const sheet = getStyles(styles, colorScheme, theme);
    const parser = new Parser({
      baseUrl,
      inlineRules: { link: hasLinkRule },
      renderer,
      restoreText,
      styles: sheet,
    });
    return new BlockReader(parser, tokenizer);
  }, [styles, colorScheme, theme, baseUrl, hasLinkRule, renderer, restoreText, tokenizer]);
  return useMemo(() => reader.read(value, isStreaming), [reader, value, isStreaming]);
}
