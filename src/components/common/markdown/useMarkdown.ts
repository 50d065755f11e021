import type { ReactNode } from "react";
import { type MarkdownOptions, useMarkdown as useCoreMarkdown } from "./core/Markdown";
import { unescapeShortcutTokens } from "./shortcutTokens/unescapeShortcutTokens";

/** As the core's, for sources whose shortcut tokens are protected. */
export const useMarkdown = (value: string, options: MarkdownOptions): ReactNode[] =>
  useCoreMarkdown(value, { restoreText: unescapeShortcutTokens, ...options });
