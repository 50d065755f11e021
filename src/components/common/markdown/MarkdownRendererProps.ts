/** What a markdown view tells its renderer. */
export type MarkdownRendererProps = {
  allowFontScaling?: boolean;
  chatInfo?: unknown;
  containerPadding?: number;
  hideImage?: boolean;
  /**
   * In the chat with one character, true gives the texts the whiteAllMode colour; otherwise no
   * colour is passed for them.
   */
  isUserMessage?: boolean;
  mountCallback?: unknown;
  onCopyCode?: (code: string) => void;
  onLink?: (address: string) => void;
  onViewCode?: (code: string) => void;
  shouldRenderOgPreview?: boolean;
  shouldUseShortLink?: boolean;
};
