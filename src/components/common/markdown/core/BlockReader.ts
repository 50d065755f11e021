import { Lexer, type Links, type Token, type Tokenizer } from "marked";
import type { ReactNode } from "react";
import { closeOpenMarks } from "./closeOpenMarks";
import type { Parser } from "./Parser";

const NO_LINKS = JSON.stringify({});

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

/**
 * Turns markdown into elements. When a text begins with the last one, as while an answer streams in, only its
 * open end is lexed and drawn.
 */
export class BlockReader {
  private closedSource = "";
  private closedNodes: ReactNode[] = [];
  private closedLinks: Links = {};
  private links = NO_LINKS;

  constructor(
    private readonly parser: Parser,
    private readonly tokenizer?: Tokenizer,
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
    const lexer = new Lexer({ gfm: true, tokenizer: this.tokenizer });
    Object.assign(lexer.tokens.links, this.closedLinks);
    const open = source.slice(this.closedSource.length);
    return lexer.lex(isStreaming ? closeOpenMarks(open) : open);
  }

  /** Puts away what is finished and gives the rest. */
  private close(source: string, tokens: Token[] & { links: Links }): Token[] {
    const index = findOpenBlock(tokens);
    const closed = tokens.slice(0, index);
    const open = tokens.slice(index);
    const closedSource = this.closedSource + joinSources(closed);
    const mayDefineLinks = joinSources(open).includes("]:");
    if (index === 0 || mayDefineLinks || !source.startsWith(closedSource)) return tokens;
    this.closedNodes = [...this.closedNodes, ...this.parser.parse(closed, this.closedNodes.length)];
    this.closedSource = closedSource;
    this.closedLinks = { ...tokens.links };
    return open;
  }

  private startOver() {
    this.closedSource = "";
    this.closedNodes = [];
    this.closedLinks = {};
    this.links = NO_LINKS;
    this.parser.forget();
  }
}
