import { Tokenizer, type Tokens } from "marked";

const HANGUL = /[\u1100-\u11ff\u3130-\u318f\uac00-\ud7a3]/;
const EMPHASIS = /^(\*\*?)(?![\s*])([\s\S]*?[^\s*])\1(?!\*)/;
const ADDRESS = /^(?:[a-z][a-z\d+.-]*:\/\/|mailto:|tel:|www\.|[/#])/i;

/** The lexer's rules, with two that would spoil Korean stories set right. */
export class StoryTokenizer extends Tokenizer {
  /** Particles follow a quotation without a space: **"안녕"**이라고. The common rules see no emphasis there. */
  override emStrong(
    src: string,
    maskedSrc: string,
    prevChar?: string,
  ): Tokens.Em | Tokens.Strong | undefined {
    const token = super.emStrong(src, maskedSrc, prevChar);
    if (token || src[0] !== "*") return token;
    const start = maskedSrc.length - src.length;
    const match = EMPHASIS.exec(maskedSrc.slice(start));
    if (!match) return undefined;
    const [whole, mark = ""] = match;
    const before = maskedSrc[start - 1] ?? "";
    const after = maskedSrc[start + whole.length] ?? "";
    if (before === "*" || !(HANGUL.test(before) || HANGUL.test(after))) return undefined;
    const raw = src.slice(0, whole.length);
    const text = raw.slice(mark.length, -mark.length);
    const tokens = this.lexer.inlineTokens(text);
    return mark.length === 2 ? { type: "strong", raw, text, tokens } : { type: "em", raw, text, tokens };
  }

  /** "[장소]: 교실" is a line of the story, not the address of a link, and must not vanish. */
  override def(src: string): Tokens.Def | undefined {
    const token = super.def(src);
    return token && ADDRESS.test(token.href) ? token : undefined;
  }
}
