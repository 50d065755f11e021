import { Lexer, type Links, type Token, type Tokenizer } from "marked";
import { isTilde } from "./CustomToken";
import { pairMarks, type Spans, splitLines } from "./emphasisMarks";

/** Deeper nesting is rendered as plain text. */
const MAX_DEPTH = { block: 6, run: 5 };

/** A line that begins with six nested quotes or list items. */
const DEEP_LINE = /^(?:[ \t]*(?:>|(?:[-+*]|\d{1,9}[.)])[ \t])){6}(?![ \t*-]*$)/gm;
/** An invisible character that ends an emphasis. */
const JOINER = "\u2060";

const createText = (type: "text" | "paragraph", raw: string): Token => {
  const text: Token = { type: "text", raw, text: raw, escaped: false };
  return type === "text" ? text : { type, raw, text: raw, tokens: [text] };
};

export type LineTokens = Map<string, Token[]>;

/** A lexer for untrusted text: it takes linear time and reuses the tokens of unchanged lines. */
export class BoundedLexer extends Lexer {
  /** Tokens by line, reused by the next lexer. */
  readonly lines: LineTokens = new Map();
  private depth = { block: 0, run: 0 };
  private spans?: Spans;

  constructor(
    tokenizer: Tokenizer,
    links: Links,
    private readonly knownLines: LineTokens = new Map(),
  ) {
    super({ gfm: true, tokenizer });
    Object.assign(this.tokens.links, links);
  }

  /** Emphasised spans of the current text. */
  getSpans(maskedSrc: string): Spans {
    this.spans ??= pairMarks(maskedSrc).spans;
    return this.spans;
  }

  override lex(src: string) {
    return super.lex(src.replace(DEEP_LINE, (marks) => marks + JOINER));
  }

  override blockTokens(src: string, tokens: Token[] = [], isLastClipped?: boolean): never {
    if (this.depth.block > MAX_DEPTH.block) {
      if (src.trim()) tokens.push(createText("paragraph", src));
      return tokens as never;
    }
    this.depth.block++;
    try {
      return super.blockTokens(src, tokens, isLastClipped) as never;
    } finally {
      this.depth.block--;
    }
  }

  override inlineTokens(src: string, tokens: Token[] = []): Token[] {
    if (this.depth.run === 0) return this.readLines(src, tokens);
    if (this.depth.run > MAX_DEPTH.run) {
      tokens.push(createText("text", src));
      return tokens;
    }
    return this.readRun(src, tokens);
  }

  private readRun(src: string, tokens: Token[]): Token[] {
    const outer = this.spans;
    this.spans = undefined;
    this.depth.run++;
    try {
      return super.inlineTokens(src, tokens);
    } finally {
      this.depth.run--;
      this.spans = outer;
    }
  }

  private readLines(src: string, tokens: Token[]): Token[] {
    let end = 0;
    for (const lines of splitLines(src)) {
      const read = this.knownLines.get(lines) ?? this.lines.get(lines) ?? this.readRun(lines, []);
      this.lines.set(lines, read);
      tokens.push(...read);
      end += lines.length;
      const last = read.at(-1);
      if (!isTilde(last)) continue;
      // The rest of the paragraph is plain text.
      const raw = last.raw + src.slice(end);
      tokens[tokens.length - 1] = { ...last, raw, args: { text: raw } } as never;
      break;
    }
    return tokens;
  }
}
