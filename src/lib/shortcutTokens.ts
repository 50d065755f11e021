/** The longest shortcut name, in UTF-16 units, that travels as a token. */
export const SHORTCUT_NAME_MAX = 10;

export type ShortcutTokenPart =
  { type: "text"; value: string } | { type: "shortcut"; id: string; name: string };

// Texts written long ago open some tokens with the misspelt word.
const createPattern = () => /\(shor?tcut:([\w-]+):([^)]+)\)/g;

const isWithinLimit = (name: string) => name.length <= SHORTCUT_NAME_MAX;

/** Replaces each token; a match whose name is too long is ordinary text. */
export const replaceShortcutTokens = (
  text: string,
  replace: (token: string, id: string, name: string) => string,
) =>
  text.replace(createPattern(), (token: string, id: string, name: string) =>
    isWithinLimit(name) ? replace(token, id, name) : token,
  );

export function parseShortcutTokens(text: string): ShortcutTokenPart[] {
  const parts: ShortcutTokenPart[] = [];
  let consumed = 0;
  for (const match of text.matchAll(createPattern())) {
    const [token, id = "", name = ""] = match;
    if (!isWithinLimit(name)) continue;
    if (match.index > consumed) parts.push({ type: "text", value: text.slice(consumed, match.index) });
    parts.push({ type: "shortcut", id, name });
    consumed = match.index + token.length;
  }
  if (consumed < text.length) parts.push({ type: "text", value: text.slice(consumed) });
  return parts;
}

/** Looks at the first match only. */
export function hasShortcutToken(text: string): boolean {
  const name = createPattern().exec(text)?.[2];
  return name !== undefined && isWithinLimit(name);
}

/** As it was typed: "/name" in place of each token. */
export const replaceShortcutTokensWithSlashName = (text: string) =>
  replaceShortcutTokens(text, (_token, _id, name) => `/${name}`);
