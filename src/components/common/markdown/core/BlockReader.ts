import type { Links, Token, Tokenizer } from "marked";
import type { ReactNode } from "react";
import { StoryTokenizer } from "@/components/common/markdown/tokenizer/StoryTokenizer";
import { BoundedLexer, type LineTokens } from "./BoundedLexer";
import { closeOpenMarks } from "./closeOpenMarks";
import { limitWork, type Piece, type Work } from "./limitWork";
import type { Parser } from "./Parser";

const NO_LINKS = JSON.stringify({});

const NO_WORK: Work = { spent: 0, length: 0 };

const joinSources = (tokens: Token[]) => tokens.map(({ raw }) => raw).join("");

/** The first block that more text could still change: one that begins after a blank line, with its first line whole, ends all before it. */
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
 * Turns markdown into elements. When a text begins with the last one, as while an answer streams in, only its
 * open end is lexed and drawn.
 */
export class BlockReader {
  private closedSource = "";
  private closedNodes: ReactNode[] = [];
  private closedLinks: Links = {};
  private links = NO_LINKS;
  private lines?: LineTokens;
  private work = NO_WORK;

  constructor(
    private readonly parser: Parser,
    private readonly tokenizer: Tokenizer = new StoryTokenizer(),
  ) {}

  /** `isStreaming`: more text will follow. */
  read(text: string, isStreaming = false): ReactNode[] {
    const source = text.includes("\r") ? text.replace(/\r\n?/g, "\n") : text;
    if (!source.startsWith(this.closedSource)) this.startOver();
    let tokens = this.lex(source, isStreaming);
    if (JSON.stringify(tokens.links) !== this.links) {
      // A link's address may stand further down than the link.
      this.startOver();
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

  /** Puts away what is finished and gives the rest. */
  private close(source: string, tokens: Token[] & { links: Links }): Token[] {
    const pieces = limitWork(tokens, this.work);
    const blocks = pieces.map(toBlock);
    let left = findOpenBlock(tokens);
    let count = 0;
    for (let piece = pieces[0]; piece && piece.tokens.length <= left; piece = pieces[count]) {
      left -= piece.tokens.length;
      count++;
    }
    // What follows may yet belong to a plain piece.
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
    this.work = pieces[count - 1]?.work ?? this.work;
    return blocks.slice(count);
  }

  private startOver() {
    this.closedSource = "";
    this.closedNodes = [];
    this.closedLinks = {};
    this.links = NO_LINKS;
    this.lines = undefined;
    this.work = NO_WORK;
    this.parser.forget();
  }
}
