// Underscores within a word are letters, as in an address.
const EMPHASIS = /(\*\*|\*)(.+?)\1|(?<![\p{L}\p{N}])(__|_)(.+?)\3(?![\p{L}\p{N}])/gu;
const LINK = /(\s*!?\s*\[.*?\]\(.*?\)\s*)/;

/** Moves the marks of an emphasised run off the links and pictures in it, which the lexer would not see there. */
export function fixNestedEmphasis(text: string): string {
  if (!text.includes("](")) return text;
  return text.replace(EMPHASIS, (whole, star, starred, underscore, underscored) => {
    const mark: string = star ?? underscore;
    const pieces: string[] = (starred ?? underscored).split(LINK);
    if (pieces.length === 1) return whole;
    // The links stand at the odd places.
    return pieces
      .map((piece, index) => {
        const trimmed = piece.trim();
        if (index % 2 === 1) return trimmed.replace(/^!\s+/, "!");
        return trimmed && mark + trimmed + mark;
      })
      .join("");
  });
}
