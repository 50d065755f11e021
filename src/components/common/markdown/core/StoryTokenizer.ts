import { Tokenizer, type Tokens } from "marked";
import type { BoundedLexer } from "./BoundedLexer";
import { createCustomToken } from "./CustomToken";
import { isLinkTarget, isWholeAddress } from "./links";

const DOUBLE = /^~~[\s\S]*?~~(?!~)/;
const SINGLE = /^~[\s\S]*?~(?!~)/;

/** Korean uses "~" to draw out a word, as in "안녕~". Text between two single tildes is therefore literal. */
export const lexTilde = (src: string) =>
  !DOUBLE.test(src) && SINGLE.test(src) ? createCustomToken("tilde", src, src) : undefined;

const BARE_HOST = /^(?:https?:\/\/|ftp:\/\/|www\.)[a-z\d.:-]+(?=[\u3131-\u318e\uac00-\ud7a3])/i;
/** Small tables may have this many cells, larger ones as many as characters. */
const MAX_CELLS_OF_SMALL_TABLE = 100;
const TABLE_HEAD = /^([^\n]*)\n {0,3}[-:|][-:| \t]*(?:\n|$)/;
const BREAK = /^ {0,3}={3,} *(?:\n+|$)/;

/** Adapts marked's rules to Korean stories and limits their running time. */
export class StoryTokenizer extends Tokenizer {
  private findSpan(src: string, maskedSrc: string) {
    const start = maskedSrc.length - src.length;
    const span = (this.lexer as unknown as BoundedLexer).getSpans(maskedSrc).get(start);
    if (!span) return undefined;
    const raw = src.slice(0, span.end - start);
    const text = raw.slice(span.markLength, -span.markLength);
    return { raw, text, isDouble: span.markLength === 2 };
  }

  override emStrong(src: string, maskedSrc: string): Tokens.Em | Tokens.Strong | undefined {
    const span = /^[*_]/.test(src) && this.findSpan(src, maskedSrc);
    if (!span) return undefined;
    const { raw, text, isDouble } = span;
    return { type: isDouble ? "strong" : "em", raw, text, tokens: this.lexer.inlineTokens(text) };
  }

  override del(src: string, maskedSrc: string, _prevChar?: string): Tokens.Del | undefined {
    const span = src.startsWith("~~") && this.findSpan(src, maskedSrc);
    if (!span) return undefined;
    const { raw, text } = span;
    return { type: "del", raw, text, tokens: this.lexer.inlineTokens(text) };
  }

  override def(src: string): Tokens.Def | undefined {
    const token = super.def(src);
    return token && isWholeAddress(token.href) ? token : undefined;
  }

  /** Short rows are padded to the header's length, so a few characters could create a huge table. */
  override table(src: string): Tokens.Table | undefined {
    const head = TABLE_HEAD.exec(src)?.[1];
    if (!head) return undefined;
    const [source = ""] = src.split(/\n[ \t]*\n/, 1);
    const cellCount = head.split("|").length * source.split("\n").length;
    return cellCount > Math.max(source.length, MAX_CELLS_OF_SMALL_TABLE) ? undefined : super.table(src);
  }

  override link(src: string): Tokens.Link | Tokens.Image | undefined {
    const { state } = this.lexer;
    const { linkEmitted } = state;
    const token = super.link(src);
    if (!token || isLinkTarget(token.href)) return token;
    state.linkEmitted = linkEmitted;
    return undefined;
  }

  /** Bare addresses would include a following Korean particle. */
  override autolink(src: string): Tokens.Link | undefined {
    const host = !this.lexer.state.inLink && BARE_HOST.exec(src)?.[0];
    return host ? this.url(host) : super.autolink(src);
  }

  /** Accepts "===" as a thematic break. */
  override hr(src: string): Tokens.Hr | undefined {
    const raw = BREAK.exec(src)?.[0];
    return raw === undefined ? super.hr(src) : { type: "hr", raw };
  }

  /** "---" below a sentence is a scene break in stories, never a heading. */
  override lheading(src: string): Tokens.Heading | undefined {
    const heading = super.lheading(src);
    if (!heading) return undefined;
    const end = heading.raw.lastIndexOf("\n") + 1;
    if (this.hr(src.slice(end))) {
      const type = this.lexer.state.top ? "paragraph" : "text";
      return { type, raw: src.slice(0, end), text: heading.text, tokens: heading.tokens } as never;
    }
    this.lexer.inlineQueue.pop();
    return undefined;
  }
}
