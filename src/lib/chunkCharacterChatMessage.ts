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
