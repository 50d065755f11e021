export const IMAGE_URL_REGEX = /!\[.*?\]\(.*?\.(png|jpg|jpeg|gif|webp)\)/i;
export const IMAGE_PARSER_REGEX = /!\[(.*?)\]\((.*?)\)/;
/** Asterisks at the start and end of a text. */
export const WITH_EM_TAG_REGEX = /^\*+|\*+$/g;

/** Markdown as plain text for screen readers. */
export const getSpokenText = (markdown: string): string =>
  markdown
    .replace(/!\[([^\]]*)\]\([^)]*\)/g, "$1")
    .replace(/\[([^\]]+)\]\([^)]*\)/g, "$1")
    .replace(/<\/?[a-z][^>]*>/gi, "")
    .replace(/^[ \t]*(?:[-=|: \t]{3,}|#{1,6}[ \t]|(?:>[ \t]?)+)/gm, "")
    .replace(/[*_`|]|~~/g, "")
    .replace(/\n{2,}/g, "\n")
    .trim();

/** Markdown as plain text that keeps its lines, with table cells separated by dots. */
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

/** Whether a message only has white space and the characters that the input's format buttons insert. */
export const isEmptyMessage = (text: string): boolean => /^[\s*/]*$/.test(text);

export type CharacterChatPiece = { type: "string" | "image"; content: string };

const SEPARATOR = /!\[.*?\]\((.*?)\)|\n\n/g;

/** Images without a URL are shown as text. */
const escapeEmptyImages = (text: string) =>
  text.replace(SEPARATOR, (match: string, url?: string) =>
    url?.trim() === "" ? match.replace("[", "\\[") : match,
  );

/** Splits a character's message into bubbles and images. Adjacent pieces of one type share a group. */
export function chunkCharacterChatMessage(message: string): CharacterChatPiece[][] {
  const text = escapeEmptyImages(message);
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
