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
