/*
 * Creates a renderer and keeps the same instance until one of the listed inputs changes. The
 * on-callbacks pass through useStableCallback before they become inputs, while the other options
 * are compared as they come. Theme colours and the novel font count as well, so a change of either
 * gives a new instance.
 */
import { useMemo } from "react";
import { useColors } from "@/components/common/design/hooks/useColors";
import type { ColorTokens } from "@/components/common/design/tokens/colors";
import { useStableCallback } from "@/components/common/hooks/callbacks";
import type { MarkdownRenderer } from "./MarkdownRenderer";
import type { MarkdownRendererProps } from "./MarkdownRendererProps";
import type { NovelFontId } from "./novelFonts";

/**
 * A renderer class must keep this two-argument constructor to be usable here.
 */
export type MarkdownRendererClass = new (
  props: MarkdownRendererProps,
  theme: ColorTokens,
) => MarkdownRenderer;

/** The view's renderer. A new one draws the whole text again, so it is made only when its looks change. */
export function useMarkdownRenderer(
  RendererClass: MarkdownRendererClass,
  props: MarkdownRendererProps,
  novelFontId?: NovelFontId,
): MarkdownRenderer {
  const { colors } = useColors();
  const onLink = useStableCallback(props.onLink);
  const onCopyCode = useStableCallback(props.onCopyCode);
  const onViewCode = useStableCallback(props.onViewCode);
  // Unpacked so that useMemo compares single values and not the props object. A new option has to
  // be added here, in the object below and in the dependency list, or the renderer won't notice
  // its changes.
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
    // Set after construction, so a renderer's constructor can't read it yet.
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
