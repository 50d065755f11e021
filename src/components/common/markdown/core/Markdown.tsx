/*
 * Connects the markdown pipeline to React. `useMarkdown` builds a `Parser` and a `BlockReader`
 * from the options and keeps both while those stay the same, because the reader remembers the
 * blocks it has finished. Each new `value` goes through that same reader, and `Markdown` puts the
 * resulting elements into a list that follows the device's color scheme.
 */
import type { Tokenizer } from "marked";
import { type ReactNode, useMemo } from "react";
import { FlatList, type FlatListProps, useColorScheme } from "react-native";
import { BlockReader } from "./BlockReader";
import { getMarkdownColors, getStyles, type MarkdownStyles, type MarkdownTheme } from "./getStyles";
import { Parser, type ParserOptions } from "./Parser";
import type { Renderer } from "./Renderer";

export type MarkdownOptions = Omit<ParserOptions, "styles"> & {
  styles?: MarkdownStyles;
  colorScheme?: string | null;
  theme?: MarkdownTheme;
  tokenizer?: Tokenizer;
  isStreaming?: boolean;
};

/** The elements of a markdown text, one per block. Growing text renders only its last block again. */
export function useMarkdown(value: string, options: MarkdownOptions = {}): ReactNode[] {
  // The options are taken apart since the object itself can be new on each render. `styles`,
  // `theme` and `renderer` are compared by identity, so a caller that creates them inline gets a
  // new reader, and a full parse, each time.
  const { styles, colorScheme, theme, baseUrl, inlineRules, renderer, restoreText, tokenizer } = options;
  const { isStreaming } = options;
  // Reduced to a boolean so that an inline `inlineRules` object doesn't replace the reader.
  const hasLinkRule = inlineRules?.link === true;
  // The reader caches rendered blocks, so a new one renders everything again.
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

type Props = {
  value: string;
  /**
   * `data` and `renderItem` are left out because the component sets them after spreading these
   * props. A `style` given here replaces the background.
   */
  flatListProps?: Partial<Omit<FlatListProps<ReactNode>, "data" | "renderItem">>;
  theme?: MarkdownTheme;
  baseUrl?: string;
  renderer?: Renderer;
  styles?: MarkdownStyles;
  tokenizer?: Tokenizer;
};

/** Renders a whole document in a `FlatList`. */
export default function Markdown({ value, flatListProps, ...options }: Props) {
  const colorScheme = useColorScheme();
  const elements = useMarkdown(value, { ...options, colorScheme });
  return (
    <FlatList
      removeClippedSubviews={false}
      keyExtractor={(_element, index) => String(index)}
      initialNumToRender={8}
      maxToRenderPerBatch={8}
      style={{ backgroundColor: getMarkdownColors(colorScheme === "light" ? "light" : "dark").background }}
      {...flatListProps}
      data={elements}
      renderItem={({ item }) => item as never}
    />
  );
}
