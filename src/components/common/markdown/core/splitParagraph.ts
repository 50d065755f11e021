import type { Token } from "marked";

export type ParagraphPiece = { line: Token[] } | { single: Token };

/**
 * Splits a paragraph into lines of text and single elements, so that growing text renders only its last line
 * again.
 */
export function splitParagraph(
  tokens: readonly Token[],
  standsAlone: (token: Token) => boolean,
): ParagraphPiece[] {
  const pieces: ParagraphPiece[] = [];
  let line: Token[] = [];
  const endLine = () => {
    if (line.length > 0) pieces.push({ line });
    line = [];
  };
  for (const token of tokens) {
    if (standsAlone(token)) {
      endLine();
      pieces.push({ single: token });
    } else if (token.type === "br") {
      endLine();
    } else if (token.type === "text") {
      const [first, ...others] = token.raw.split("\n");
      if (first) line.push({ ...token, raw: first });
      for (const raw of others) {
        endLine();
        if (raw) line.push({ ...token, raw });
      }
    } else {
      line.push(token);
    }
  }
  endLine();
  return pieces;
}
