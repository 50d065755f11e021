/** In UTF-16 units. Tokens with longer names are ordinary text. */
export const SHORTCUT_NAME_MAX = 10;

export type ShortcutTokenPart =
  { type: "text"; value: string } | { type: "shortcut"; id: string; name: string };

// Old messages contain the misspelt "shotcut".
const createPattern = () => /\(shor?tcut:([\w-]+):([^)]+)\)/g;

const isWithinLimit = (name: string) => name.length <= SHORTCUT_NAME_MAX;

export const replaceShortcutTokens = (
  text: string,
  replace: (token: string, id: string, name: string) => string,
) =>
  text.replace(createPattern(), (token: string, id: string, name: string) =>
    isWithinLimit(name) ? replace(token, id, name) : token,
  );

export function parseShortcutTokens(text: string): ShortcutTokenPart[] {
  const parts: ShortcutTokenPart[] = [];
  let end = 0;
  for (const match of text.matchAll(createPattern())) {
    const [token, id = "", name = ""] = match;
    if (!isWithinLimit(name)) continue;
    if (match.index > end) parts.push({ type: "text", value: text.slice(end, match.index) });
    parts.push({ type: "shortcut", id, name });
    end = match.index + token.length;
  }
  if (end < text.length) parts.push({ type: "text", value: text.slice(end) });
  return parts;
}

/** Only checks the first match. */
export function hasShortcutToken(text: string): boolean {
  const name = createPattern().exec(text)?.[2];
  return name !== undefined && isWithinLimit(name);
}

/** Replaces tokens by "/name", as the user typed them. */
export const replaceShortcutTokensWithSlashName = (text: string) =>
  replaceShortcutTokens(text, (_token, _id, name) => `/${name}`);
