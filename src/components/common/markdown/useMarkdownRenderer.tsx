/*
 * Supplies what a markdown view needs around its renderer: the memoised renderer itself, a
 * container for the elements it yields, and a boundary that shows the source text if rendering
 * throws. The boundary leaves its fallback only when the text changes, so that a failing text
 * isn't tried over and over.
 */
import { Fragment, type ReactNode, useEffect, useMemo, useRef } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import type { ColorTokens } from "@/components/common/design/tokens/colors";
import { ErrorBoundary } from "@/components/common/errors/ErrorBoundary";
import { useStableCallback } from "@/components/common/hooks/callbacks";
import type { MarkdownRenderer } from "./MarkdownRenderer";
import type { NovelFontId } from "./novelFonts";

export type MarkdownRendererProps = {
  allowFontScaling?: boolean;
  /**
   * Handed to the renderer unread. It is compared by identity, so an equal but newly made object
   * gives a new renderer.
   */
  chatInfo?: unknown;
  containerPadding?: number;
  hideImage?: boolean;
  isUserMessage?: boolean;
  /**
   * Not made stable like the on-callbacks, so a new function on each render means a new renderer
   * each time.
   */
  mountCallback?: unknown;
  onCopyCode?: (code: string) => void;
  onLink?: (address: string) => void;
  onViewCode?: (code: string) => void;
  shouldRenderOgPreview?: boolean;
  shouldUseShortLink?: boolean;
};

export type MarkdownRendererClass = new (
  props: MarkdownRendererProps,
  theme: ColorTokens,
) => MarkdownRenderer;

/** Stable while its options are equal, since a new renderer renders the whole text again. */
export function useMarkdownRenderer(
  RendererClass: MarkdownRendererClass,
  props: MarkdownRendererProps,
  novelFontId?: NovelFontId,
): MarkdownRenderer {
  const { colors } = useColors();
  // Without this step, a caller's inline function would differ at each render and defeat the memo.
  const onLink = useStableCallback(props.onLink);
  const onCopyCode = useStableCallback(props.onCopyCode);
  const onViewCode = useStableCallback(props.onViewCode);
  // The memo compares these values one by one. An option missing from its dependency list would
  // keep its old value in the renderer.
  const { allowFontScaling, chatInfo, containerPadding, hideImage, isUserMessage, mountCallback } = props;
  const { shouldRenderOgPreview, shouldUseShortLink } = props;
  return useMemo(() => {
    const renderer = new RendererClass(
      {
        allowFontScaling,
        chatInfo,
        containerPadding,
        hideImage,
        isUserMessage,
        mountCallback,
        onCopyCode,
        onLink,
        onViewCode,
        shouldRenderOgPreview,
        shouldUseShortLink,
      },
      colors,
    );
    // The constructor takes only props and theme, so the font is set before anyone else gets the
    // instance.
    renderer.novelFontId = novelFontId;
    return renderer;
  }, [
    RendererClass,
    colors,
    novelFontId,
    allowFontScaling,
    chatInfo,
    containerPadding,
    hideImage,
    isUserMessage,
    mountCallback,
    onCopyCode,
    onLink,
    onViewCode,
    shouldRenderOgPreview,
    shouldUseShortLink,
  ]);
}

type MarkdownElementsProps = { elements: ReactNode[]; style?: StyleProp<ViewStyle> };

/**
 * Keys follow position: text that grows at its end leaves the earlier fragments in place, while an
 * element added in front shifts them all.
 */
export const MarkdownElements = ({ elements, style }: MarkdownElementsProps) => (
  <View style={style}>
    {elements.map((element, index) => (
      <Fragment key={`markdown-element-${index}`}>{element}</Fragment>
    ))}
  </View>
);

type TextBoundaryProps = { contents: string; children: ReactNode };

function PlainText({ contents, retry }: { contents: string; retry: () => void }) {
  // Keeps the text that was current when the fallback mounted, since useRef ignores later values.
  const failed = useRef(contents);
  useEffect(() => {
    // If "a" failed and contents become "ab", the boundary is reset and the children render again.
    // Should "ab" fail too, a newly mounted PlainText remembers that one. The comparison matters
    // because retry may be a new function at each render, which runs the effect again with the
    // same text.
    if (contents !== failed.current) retry();
  }, [contents, retry]);
  return <Typo>{contents}</Typo>;
}

/** Shows the plain source of a text that fails to render. */
export const TextBoundary = ({ contents, children }: TextBoundaryProps) => (
  <ErrorBoundary fallback={({ resetError }) => <PlainText contents={contents} retry={resetError} />}>
    {children}
  </ErrorBoundary>
);
