import type { Token, Tokens } from "marked";

/** What each kind costs to draw, beside a line of text. Other kinds cost what is in them. */
const WEIGHTS: Record<string, number> = {
  blockquote: 3,
  codespan: 0.5,
  code: 12,
  custom: 0.5,
  em: 0.5,
  del: 0.5,
  heading: 1,
  hr: 0.6,
  image: 6,
  link: 1,
  list_item: 2,
  paragraph: 1,
  strong: 0.5,
  table: 6,
};

const add = (tokens: readonly Token[] = []): number =>
  tokens.reduce((sum, token) => sum + weighToken(token), 0);

/** How much there is to draw. */
export function weighToken(token: Token): number {
  const own = WEIGHTS[token.type] ?? 0;
  if (token.type === "list") return add((token as Tokens.List).items);
  const tokens = "tokens" in token ? token.tokens : undefined;
  if (token.type === "text" && !tokens) return 0.7 * (token.raw.split("\n").length - 1);
  if (token.type !== "table") return own + add(tokens);
  const { header, rows } = token as Tokens.Table;
  return [header, ...rows].flat().reduce((sum, cell) => sum + 1 + add(cell.tokens), own);
}
