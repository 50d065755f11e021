/*
 * Draws chat messages as a bubble with markdown inside. The bubble takes its shape from the
 * speaker's role, and its children are passed in ready made. The renderer class overrides the
 * drawing steps of MarkdownRenderer, so text, code, quotes and images come out sized for a chat,
 * and it reads `isUserMessage`, `hideImage` and `containerPadding` from its props. Images go
 * through a small function component, because they need hooks that a class method can't call.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { VStack } from "@/components/common/design/stacks/VStack";
import type { TypoSize } from "@/components/common/design/tokens/typography";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { BlockQuoteUI } from "@/components/common/markdown/blocks/BlockQuoteUI";
import { CodeBlockUI } from "@/components/common/markdown/blocks/CodeBlockUI";
import type { MarkdownStyle } from "@/components/common/markdown/core/getStyles";
import {
  FittingImage,
  type MarkdownImageProps,
  useOpenMarkdownImage,
} from "@/components/common/markdown/images";
import { MarkdownRenderer } from "@/components/common/markdown/MarkdownRenderer";
import { renderShortcutTokensInline } from "@/components/common/markdown/shortcutTokens";

const styles = StyleSheet.create({
  user: {
    alignSelf: "flex-end",
    maxWidth: 304,
    paddingHorizontal: 14,
    paddingVertical: 2,
    borderRadius: 20,
    borderBottomEndRadius: 4,
    backgroundColor: "#61605A",
  },
  assistant: { padding: 12, borderRadius: 20, borderTopStartRadius: 0 },
});

type Props = { role: "user" | "assistant"; bubbleColor?: string; children?: ReactNode };

/**
 * `bubbleColor` counts for the assistant alone and is laid over the role's style; a user bubble
 * keeps its fixed dark fill even if a colour is passed.
 */
export const ChatBubbleView = ({ role, bubbleColor, children }: Props) => (
  <View style={[styles[role], role === "assistant" && { backgroundColor: bubbleColor }]}>{children}</View>
);

type BubbleUIImageViewProps = MarkdownImageProps & {
  /** Padding of list and bubble, both sides together. */
  containerPadding?: number;
};

/**
 * Gives the image the width left inside the bubble: in a window 390 wide with the default padding
 * of 56 it gets 334. `width` follows the spread props, so it wins over one passed in.
 */
function BubbleUIImageView({ containerPadding = 56, ...props }: BubbleUIImageViewProps) {
  const { width } = useWindowFrame();
  const open = useOpenMarkdownImage(props.uri);
  return <FittingImage {...props} width={width - containerPadding} borderRadius={12} onPress={open} />;
}

/** Markdown in a chat bubble, in the app's font. */
export class BubbleUIMarkdownRenderer extends MarkdownRenderer {
  protected override readonly bodySize: TypoSize = "md";

  override text(content: ReactNode, style?: MarkdownStyle): ReactNode {
    // Shortcut tokens are replaced before the text is drawn. A markdown weight of "bold" becomes
    // semibold and other weights become regular.
    return this.renderBody(renderShortcutTokensInline(content), {
      size: this.bodySize,
      weight: style?.fontWeight === "bold" ? "semibold" : "regular",
      fontColor: this.props.isUserMessage ? "whiteAllMode" : undefined,
      textDecorationLine: style?.textDecorationLine,
    });
  }

  /**
   * The children arrive already rendered, so the run is drawn again in semibold instead of being
   * wrapped.
   */
  override strong(children: ReactNode): ReactNode {
    return this.redrawRun(children, { weight: "semibold" });
  }

  override code(text: string, lang?: string): ReactNode {
    return (
      <VStack key={this.getKey()} alignSelf="stretch" zIndex={1}>
        <CodeBlockUI code={text} lang={lang} />
      </VStack>
    );
  }

  override blockquote(children: ReactNode): ReactNode {
    return (
      <BlockQuoteUI key={this.getKey()} ml={0}>
        {children}
      </BlockQuoteUI>
    );
  }

  override image(uri: string, alt?: string): ReactNode {
    if (this.props.hideImage) return null;
    // May be undefined, in which case the default in BubbleUIImageView applies; a padding of 0 is
    // kept as 0.
    const { containerPadding } = this.props;
    return <BubbleUIImageView key={this.getKey()} uri={uri} alt={alt} containerPadding={containerPadding} />;
  }
}
