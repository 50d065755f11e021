import type { Tokenizer } from "marked";
import type { ReactNode } from "react";
import { FlatList, type FlatListProps, useColorScheme } from "react-native";
import { getMarkdownColors, type MarkdownStyles, type MarkdownTheme } from "./getStyles";
import type { Renderer } from "./Renderer";
import { useMarkdown } from "./useMarkdown";

type Props = {
  value: string;
  flatListProps?: Partial<Omit<FlatListProps<ReactNode>, "data" | "renderItem">>;
  theme?: MarkdownTheme;
  baseUrl?: string;
  renderer?: Renderer;
  styles?: MarkdownStyles;
  tokenizer?: Tokenizer;
};

/** A whole document in a list of its own. */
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
