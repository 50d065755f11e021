import type { Token } from "marked";

/** What stands below one another in a paragraph. */
export type ParagraphPiece = { line: Token[] } | { single: Token };

/**
 * Cuts a paragraph into lines of text and what stands alone. Lines are drawn one by one: of a long paragraph that
 * still grows only the last is drawn again.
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
