/** An author's text as a part of others: what would be taken for a blank is gone. */
export const toPlain = (text: string) => text.replace(/[{}]/g, "").trim();

export const toSentences = (text: string): string[] =>
  toPlain(text)
    .split(/(?<=[.!?…]["”’]?)\s+|\n+/)
    .map((sentence) => sentence.trim())
    .filter((sentence) => sentence.length > 5);
