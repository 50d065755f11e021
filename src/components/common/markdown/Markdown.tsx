import type { Tokens } from "marked";
import { type ReactNode, useState } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { createCustomToken } from "./core/CustomToken";
import type { MarkdownStyles } from "./core/getStyles";
import { isLinkTarget } from "./core/links";
import { type MarkdownOptions, useMarkdown as useCoreMarkdown } from "./core/Markdown";
import { lexTilde, StoryTokenizer } from "./core/StoryTokenizer";
import { MarkdownRenderer } from "./MarkdownRenderer";
import type { NovelFontId } from "./novelFonts";
import { escapeShortcutTokensForMarked, unescapeShortcutTokens } from "./shortcutTokens";
import {
  MarkdownElements,
  type MarkdownRendererClass,
  type MarkdownRendererProps,
  TextBoundary,
  useMarkdownRenderer,
} from "./useMarkdownRenderer";

const BREAK = /^\s*(?:(?:[*_] *){3,}|(?:[-—] *){2,})(?:\n+|$)/;
const TAGS = { underline: /^<u>([\s\S]*?)<\/u>/, highlight: /^<mark>([\s\S]*?)<\/mark>/ };

/** Adds underlined and highlighted text and short thematic breaks, and keeps single tildes. */
export class CustomTokenizer extends StoryTokenizer {
  override del(src: string, maskedSrc: string, prevChar?: string): Tokens.Del | undefined {
    return (lexTilde(src) as never) ?? super.del(src, maskedSrc, prevChar);
  }

  override hr(src: string): Tokens.Hr | undefined {
    const raw = BREAK.exec(src)?.[0];
    return raw === undefined ? super.hr(src) : { type: "hr", raw };
  }

  override tag(src: string): Tokens.Tag | undefined {
    for (const [identifier, pattern] of Object.entries(TAGS)) {
      const match = pattern.exec(src);
      if (match) return createCustomToken(identifier, match[0], match[1] ?? "") as never;
    }
    return super.tag(src);
  }
}

/** Restores the shortcut tokens that were escaped for the lexer. */
const useMarkdown = (value: string, options: MarkdownOptions): ReactNode[] =>
  useCoreMarkdown(value, { restoreText: unescapeShortcutTokens, ...options });

type Piece = { text: string; isLink: boolean };

/** Underscores within a word are no emphasis. */
const CLOSERS = { "**": /\*\*/g, "*": /\*/g, __: /__(?![\p{L}\p{N}])/gu, _: /_(?![\p{L}\p{N}])/gu };
type Mark = keyof typeof CLOSERS;

const OPENER = /\*\*?|(?<![\p{L}\p{N}])__?/gu;

/** Splits a run at its links and images. */
function cutAtLinks(run: string): Piece[] {
  const pieces: Piece[] = [];
  let done = 0;
  let from = 0;
  for (;;) {
    const start = run.indexOf("[", from);
    const middle = start < 0 ? -1 : run.indexOf("](", start + 1);
    const end = middle < 0 ? -1 : run.indexOf(")", middle + 2);
    if (end < 0) break;
    from = end + 1;
    if (!isLinkTarget(run.slice(middle + 2, end))) continue;
    const before = run.slice(done, start).trimEnd();
    const sign = before.endsWith("!") ? "!" : "";
    pieces.push({ text: sign ? before.slice(0, -1) : before, isLink: false });
    pieces.push({ text: sign + run.slice(start, from), isLink: true });
    done = from;
  }
  pieces.push({ text: run.slice(done), isLink: false });
  return pieces;
}

function moveMarks(line: string): string {
  if (!line.includes("](")) return line;
  const missing = new Set<Mark>();
  /** End of the emphasised run, which has at least one character. */
  const findEnd = (mark: Mark, start: number): number => {
    if (missing.has(mark)) return -1;
    const closer = CLOSERS[mark];
    closer.lastIndex = start + mark.length + 1;
    const end = closer.exec(line)?.index ?? -1;
    if (end < 0) missing.add(mark);
    return end;
  };

  let moved = "";
  let done = 0;
  OPENER.lastIndex = 0;
  for (let found = OPENER.exec(line); found; found = OPENER.exec(line)) {
    const [sign] = found;
    const marks = sign.length === 2 ? [sign, sign.charAt(0)] : [sign];
    const mark = (marks as Mark[]).find((each) => findEnd(each, found.index) >= 0);
    if (!mark) continue;
    const end = findEnd(mark, found.index);
    const pieces = cutAtLinks(line.slice(found.index + mark.length, end));
    if (pieces.length > 1) {
      const rewritten = pieces.map(({ text, isLink }) =>
        isLink || !text.trim() ? text.trim() : mark + text.trim() + mark,
      );
      moved += line.slice(done, found.index) + rewritten.join("");
      done = end + mark.length;
    }
    OPENER.lastIndex = end + mark.length;
  }
  return moved + line.slice(done);
}

/** Moves emphasis marks off links and images inside a run, where the lexer doesn't recognise them. */
const fixNestedEmphasis = (text: string) =>
  text.includes("](") ? text.split("\n").map(moveMarks).join("\n") : text;

export type MarkdownProps = MarkdownRendererProps & {
  /** While an answer streams in, pass the whole text so far. */
  contents: string;
  /** Completes open emphasis marks, so that streaming text doesn't flicker. */
  isStreaming?: boolean;
  style?: StyleProp<ViewStyle>;
  styles?: MarkdownStyles;
  MarkdownRendererClass?: MarkdownRendererClass;
  novelFontId?: NovelFontId;
};

const { fullWidth } = StyleSheet.create({ fullWidth: { width: "100%" } });

function Content({
  contents,
  style,
  styles,
  MarkdownRendererClass = MarkdownRenderer,
  novelFontId,
  hideImage,
  allowFontScaling = false,
  isStreaming,
  ...props
}: MarkdownProps) {
  const renderer = useMarkdownRenderer(
    MarkdownRendererClass,
    { ...props, allowFontScaling, hideImage: Boolean(hideImage) },
    novelFontId,
  );
  const [tokenizer] = useState(() => new CustomTokenizer());
  const elements = useMarkdown(fixNestedEmphasis(escapeShortcutTokensForMarked(contents)), {
    inlineRules: { link: props.shouldRenderOgPreview },
    renderer,
    styles,
    tokenizer,
    isStreaming,
  });
  return <MarkdownElements elements={elements} style={[fullWidth, style]} />;
}

export default function Markdown(props: MarkdownProps) {
  return (
    <TextBoundary contents={props.contents}>
      <Content {...props} />
    </TextBoundary>
  );
}
