import type { Tokens } from "marked";
import { createCustomToken } from "./core/CustomToken";
import { lexTilde, StoryTokenizer } from "./core/StoryTokenizer";

const BREAK = /^\s*(?:(?:[*_] *){3,}|(?:[-—] *){2,})(?:\n+|$)/;
const TAGS = { underline: /^<u>([\s\S]*?)<\/u>/, highlight: /^<mark>([\s\S]*?)<\/mark>/ };

/** Adds the app's own marks: tildes that stay, underlined and highlighted runs, and short thematic breaks. */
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
