import type { Links, Token, Tokenizer, Tokens } from "marked";
import type { ReactNode } from "react";
import { BoundedLexer, type LineTokens } from "./BoundedLexer";
import { closeOpenMarks } from "./emphasisMarks";
import type { Parser } from "./Parser";
import { StoryTokenizer } from "./StoryTokenizer";

/** Rendering cost per token type. Other types cost as much as their children. */
const COSTS: Record<string, number> = {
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

const sumCosts = (tokens: readonly Token[] = []): number =>
  tokens.reduce((sum, token) => sum + getTokenCost(token), 0);

function getTokenCost(token: Token): number {
  const own = COSTS[token.type] ?? 0;
  if (token.type === "list") return sumCosts((token as Tokens.List).items);
  const tokens = "tokens" in token ? token.tokens : undefined;
  if (token.type === "text" && !tokens) return 0.7 * (token.raw.split("\n").length - 1);
  if (token.type !== "table") return own + sumCosts(tokens);
  const { header, rows } = token as Tokens.Table;
  return [header, ...rows].flat().reduce((sum, cell) => sum + 1 + sumCosts(cell.tokens), own);
}

/** Cost and length of a text's beginning. */
type Cost = { total: number; length: number };

/** Allowed cost of a short text, and per character of a longer one. */
const BASE_BUDGET = 100;
const BUDGET_PER_CHARACTER = 1 / 16;
/** Remaining budget required to render blocks again, to avoid alternating. */
const HYSTERESIS = 30;

/** Blocks rendered together, and the cost up to their end. */
type Piece = { tokens: Token[]; cost: Cost; isPlain: boolean };

/**
 * Renders blocks as plain text once their cost is out of proportion to their length. The result depends only on
 * the text before them, so streaming doesn't change it.
 */
function limitCost(tokens: Token[], before: Cost): Piece[] {
  let cost = before;
  const pieces: Piece[] = [];
  for (const token of tokens) {
    const length = cost.length + token.raw.length;
    const total = cost.total + getTokenCost(token);
    const last = pieces.at(-1);
    const isOverBudget =
      total > BASE_BUDGET + length * BUDGET_PER_CHARACTER - (last?.isPlain ? HYSTERESIS : 0);
    const isPlain = token.type === "space" ? last?.isPlain === true : isOverBudget;
    cost = { length, total: isPlain ? cost.total : total };
    if (isPlain && last?.isPlain) {
      last.tokens.push(token);
      last.cost = cost;
    } else {
      pieces.push({ tokens: [token], cost, isPlain });
    }
  }
  return pieces;
}

const NO_LINKS = JSON.stringify({});

const NO_COST: Cost = { total: 0, length: 0 };

const joinSources = (tokens: Token[]) => tokens.map(({ raw }) => raw).join("");

/** The first block that more text can still change. */
function findOpenBlock(tokens: Token[]): number {
  for (let index = tokens.length - 1; index > 0; index--) {
    const { type, raw } = tokens[index] as Token;
    const isBegun = index < tokens.length - 1 || raw.includes("\n");
    if (type !== "space" && isBegun && /\n[ \t]*\n$/.test(tokens[index - 1]?.raw ?? "")) return index;
  }
  return 0;
}

const toBlock = ({ tokens, isPlain }: Piece): Token =>
  isPlain ? { type: "html", raw: joinSources(tokens).trimEnd() } : (tokens[0] as Token);

/**
 * Turns markdown into elements. When the text only grows, as in streaming, just its unfinished end is parsed
 * again.
 */
export class BlockReader {
  private closedSource = "";
  private closedNodes: ReactNode[] = [];
  private closedLinks: Links = {};
  private links = NO_LINKS;
  private lines?: LineTokens;
  private cost = NO_COST;

  constructor(
    private readonly parser: Parser,
    private readonly tokenizer: Tokenizer = new StoryTokenizer(),
  ) {}

  read(text: string, isStreaming = false): ReactNode[] {
    const source = text.includes("\r") ? text.replace(/\r\n?/g, "\n") : text;
    if (!source.startsWith(this.closedSource)) this.reset();
    let tokens = this.lex(source, isStreaming);
    if (JSON.stringify(tokens.links) !== this.links) {
      // A link definition can follow the link, which changes its meaning.
      this.reset();
      tokens = this.lex(source, isStreaming);
      this.links = JSON.stringify(tokens.links);
    }
    const open = this.close(source, tokens);
    return [...this.closedNodes, ...this.parser.parse(open, this.closedNodes.length)];
  }

  private lex(source: string, isStreaming: boolean) {
    const lexer = new BoundedLexer(this.tokenizer, this.closedLinks, this.lines);
    const open = source.slice(this.closedSource.length);
    const tokens = lexer.lex(isStreaming ? closeOpenMarks(open) : open);
    this.lines = lexer.lines;
    return tokens;
  }

  /** Stores the finished blocks and returns the remaining ones. */
  private close(source: string, tokens: Token[] & { links: Links }): Token[] {
    const pieces = limitCost(tokens, this.cost);
    const blocks = pieces.map(toBlock);
    let left = findOpenBlock(tokens);
    let count = 0;
    for (let piece = pieces[0]; piece && piece.tokens.length <= left; piece = pieces[count]) {
      left -= piece.tokens.length;
      count++;
    }
    // A plain piece can still grow.
    while (count > 0 && pieces[count - 1]?.isPlain) count--;
    const closed = pieces.slice(0, count).flatMap((piece) => piece.tokens);
    const open = pieces.slice(count).flatMap((piece) => piece.tokens);
    const closedSource = this.closedSource + joinSources(closed);
    const mayDefineLinks = joinSources(open).includes("]:");
    if (count === 0 || mayDefineLinks || !source.startsWith(closedSource)) return blocks;
    const nodes = this.parser.parse(blocks.slice(0, count), this.closedNodes.length);
    this.closedNodes = [...this.closedNodes, ...nodes];
    this.closedSource = closedSource;
    this.closedLinks = { ...tokens.links };
    this.cost = pieces[count - 1]?.cost ?? this.cost;
    return blocks.slice(count);
  }

  private reset() {
    this.closedSource = "";
    this.closedNodes = [];
    this.closedLinks = {};
    this.links = NO_LINKS;
    this.lines = undefined;
    this.cost = NO_COST;
    this.parser.clearCache();
  }
}
