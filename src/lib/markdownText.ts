/** Markdown as somebody would read it aloud: its words without its marks. */
export const getSpokenText = (markdown: string): string =>
  markdown
    .replace(/!\[([^\]]*)\]\([^)]*\)/g, "$1")
    .replace(/\[([^\]]+)\]\([^)]*\)/g, "$1")
    .replace(/<\/?[a-z][^>]*>/gi, "")
    .replace(/^[ \t]*(?:[-=|: \t]{3,}|#{1,6}[ \t]|(?:>[ \t]?)+)/gm, "")
    .replace(/[*_`|]|~~/g, "")
    .replace(/\n{2,}/g, "\n")
    .trim();

/** A markdown text as plain words, line by line, for places that show no formats. */
export const removeMarkdown = (text: string): string =>
  text
    .split("\n")
    .filter((line) => !/^[\s|:-]*-{3}[\s|:-]*$/.test(line))
    .map((line) =>
      line
        .replace(/^(?:#{1,6}|>) /, "")
        .replace(/!?\[([^\]]{0,200})\]\([^)\s]{0,500}\)/g, "$1")
        .replace(/\*+|~~|`/g, "")
        .replace(/^\| ?| ?\|$/g, "")
        .replace(/ ?\| ?/g, " · "),
    )
    .join("\n");

/** Whether there is nothing to send, in any room: no words yet, only marks that the input's buttons write for them. */
export const isEmptyMessage = (text: string): boolean => /^[\s*/]*$/.test(text);

export type CharacterChatPiece = { type: "string" | "image"; content: string };

const SEPARATOR = /!\[.*?\]\((.*?)\)|\n\n/g;

/** Without an address there is no picture to wait for: it is shown as it was written. */
const keepEmptyPictures = (text: string) =>
  text.replace(SEPARATOR, (mark: string, address?: string) =>
    address?.trim() === "" ? mark.replace("[", "\\[") : mark,
  );

/** Splits a character's message into speech bubbles and pictures; neighbours of one kind share a group. */
export function chunkCharacterChatMessage(message: string): CharacterChatPiece[][] {
  const text = keepEmptyPictures(message);
  const groups: CharacterChatPiece[][] = [];
  const add = (piece: CharacterChatPiece) => {
    const last = groups.at(-1);
    if (last?.[0]?.type === piece.type) last.push(piece);
    else groups.push([piece]);
  };
  const addText = (part: string) => {
    const content = part.trim();
    if (content) add({ type: "string", content });
  };

  let end = 0;
  for (const match of text.matchAll(SEPARATOR)) {
    addText(text.slice(end, match.index));
    if (match[1] !== undefined) add({ type: "image", content: match[1] });
    end = match.index + match[0].length;
  }
  addText(text.slice(end));
  return groups;
}
