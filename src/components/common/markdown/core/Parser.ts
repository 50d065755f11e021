/*
 * Turns marked's tokens into React elements by choosing styles and calling `Renderer` methods.
 * `parse` handles blocks and descends to the inline tokens, while quotes and list items lead back
 * to `parse`. Blocks, list items, table rows and paragraph pieces pass through `renderCached`,
 * which keeps a tree of earlier results by position. That tree is shared state: the source strings
 * given to it have to change whenever the output would, except for link definitions, after which
 * `clearCache` has to be called.
 */
import type { Token, Tokens } from "marked";
import { cloneElement, isValidElement, type ReactNode } from "react";
import { decodeHTMLEntities } from "@/lib/text";
import { resolveImageUrl } from "@/services/links/imageUrls";
import { type CustomToken, getTableColAlignmentStyle } from "./CustomToken";
import type { MarkdownStyle, MarkdownStyleSheet } from "./getStyles";
import { getValidURL } from "./links";
import { Renderer } from "./Renderer";
import { splitParagraph } from "./splitParagraph";

export type InlineRules = { link?: boolean };

export type ParserOptions = {
  baseUrl?: string;
  inlineRules?: InlineRules;
  renderer?: Renderer;
  styles: MarkdownStyleSheet;
  /** Reverts the escaping that was applied before lexing. */
  restoreText?: (text: string) => string;
};

/** A rendered element with its source and nested elements. */
type CachedNode = { source: string; node: ReactNode; inner: CachedNode[] };

const HEADING_STYLES = ["h1", "h2", "h3", "h4", "h5", "h6"] as const;
/**
 * These take no element and no index, so blank lines don't shift the keys of later blocks.
 */
const IGNORED = new Set(["space", "def"]);

/** Keyed by position, so that growing text keeps its elements. */
const withKey = (node: ReactNode, index: number): ReactNode =>
  isValidElement(node) ? cloneElement(node, { key: index }) : node;

const withKeys = (nodes: ReactNode[]): ReactNode[] =>
  nodes.filter((node) => node !== null && node !== undefined).map(withKey);

/**
 * A link counts as an image when its first nested token is one, as in `[![a](b)](c)`.
 */
const getImage = (token: Token): Tokens.Image | undefined => {
  const shown = token.type === "link" ? token.tokens?.[0] : token;
  return shown?.type === "image" ? (shown as Tokens.Image) : undefined;
};

/** Renders the lexer's tokens. */
export class Parser {
  private readonly baseUrl: string;
  private readonly hasLinkRule: boolean;
  private readonly renderer: Renderer;
  private readonly styles: MarkdownStyleSheet;
  private readonly restoreText: (text: string) => string;
  /**
   * The cache level being rendered at the moment, not always the top one: `renderCached` replaces
   * it while nested elements render.
   */
  private cachedNodes: CachedNode[] = [];

  constructor({ baseUrl = "", inlineRules, renderer, styles, restoreText }: ParserOptions) {
    this.baseUrl = baseUrl;
    this.hasLinkRule = inlineRules?.link === true;
    this.renderer = renderer ?? new Renderer();
    this.styles = styles;
    this.restoreText = restoreText ?? ((text) => text);
  }

  /** `firstIndex` is the number of elements before these tokens. */
  parse(tokens: readonly Token[] = [], firstIndex = 0): ReactNode[] {
    const nodes: ReactNode[] = [];
    for (const token of tokens) {
      if (IGNORED.has(token.type)) continue;
      // A token that renders as nothing doesn't advance the index, so the next one takes its place
      // and keys match positions in the output.
      const index = firstIndex + nodes.length;
      // The type belongs to the source because `BlockReader` can turn a paragraph into an `html`
      // token with the same text.
      const node = this.renderCached(index, token.type + token.raw, () => this.renderBlock(token));
      if (node !== null && node !== undefined) nodes.push(node);
    }
    return nodes;
  }

  /** Clears the cache after link definitions have changed. */
  clearCache() {
    this.cachedNodes = [];
  }

  /** Returns the same element for unchanged source, which React then skips. */
  private renderCached(index: number, source: string, render: () => ReactNode): ReactNode {
    const siblings = this.cachedNodes;
    const last = siblings[index];
    if (last?.source === source) return last.node;
    // Nested calls work on the children of the element last shown here, even though its own source
    // has changed. When a list of `a` and `b` grows to `a` and `bc`, the list renders again, but
    // item 0 is found in `inner` and keeps its element.
    this.cachedNodes = last?.inner ?? [];
    const node = withKey(render(), index);
    siblings[index] = { source, node, inner: this.cachedNodes };
    // Back to the outer level; without this, the next sibling would be looked up among this
    // element's children.
    this.cachedNodes = siblings;
    return node;
  }

  private renderBlock(token: Token): ReactNode {
    const { renderer, styles } = this;
    switch (token.type) {
      case "paragraph":
        return renderer.paragraph(this.renderSiblings(token.tokens, styles.text), styles.paragraph);
      case "blockquote":
        return renderer.blockquote(this.parse(token.tokens), styles.blockquote);
      case "heading": {
        // Depth 1 picks `h1`. The same style goes to the nested tokens, where it wins over theirs.
        const style = styles[HEADING_STYLES[token.depth - 1] ?? "h6"];
        return renderer.heading(this.parseInline(token.tokens, style), style, token.depth);
      }
      case "code": {
        // Entities are decoded before `restoreText` runs, so whatever it brings back isn't
        // decoded.
        const text = this.restoreText(decodeHTMLEntities(token.text));
        return renderer.code(text, token.lang, styles.code, styles.em);
      }
      case "hr":
        return renderer.hr(styles.hr);
      case "list":
        return this.renderList(token as Tokens.List);
      case "table":
        return this.renderTable(token as Tokens.Table);
      default:
        // Block-level `text`, `html` and `custom` tokens arrive here and become a paragraph with
        // at most one child. This includes the blocks that `BlockReader` reduced to plain text.
        return renderer.paragraph(this.renderSiblings([token], styles.text), styles.paragraph);
    }
  }

  private renderList({ ordered, start, items }: Tokens.List): ReactNode {
    const { renderer, styles } = this;
    // A bulleted list has an empty `start`, which gives NaN and then 1. An ordered list keeps its
    // number, including 0.
    const startIndex = Number.parseInt(String(start), 10);
    // `loose` is part of the source because a blank line elsewhere in the list can change it while
    // the item's own text stays the same.
    const li = items.map((item, index) =>
      this.renderCached(index, `${item.loose} ${item.raw}`, () =>
        renderer.listItem(this.renderItem(item), styles.li),
      ),
    );
    return renderer.list(ordered, li, styles.list, styles.li, Number.isNaN(startIndex) ? 1 : startIndex);
  }

  private renderItem({ tokens }: Tokens.ListItem): ReactNode[] {
    const nodes: ReactNode[] = [];
    let box: Token[] = [];
    for (const token of tokens) {
      if (token.type === "checkbox") {
        // Held back so that it shares a line with the text after it instead of becoming an element
        // of its own.
        box = [token];
        continue;
      }
      // Passing `nodes.length` continues the count across the item's tokens; starting from 0 each
      // time would make them share keys and cache places.
      const rendered =
        token.type === "text"
          ? this.renderSiblings([...box, ...(token.tokens ?? [])], this.styles.li, nodes.length)
          : this.parse([token], nodes.length);
      nodes.push(...rendered);
    }
    return nodes;
  }

  private renderTable({ header, rows, align }: Tokens.Table): ReactNode {
    const { styles } = this;
    // The cached value is an array of cells instead of an element, which `withKey` returns
    // unchanged. The header uses place 0 and the body rows follow from 1.
    const renderRow = (cells: Tokens.TableCell[], row: number) =>
      this.renderCached(row, cells.map(({ text }) => text).join("|"), () =>
        cells.map(({ tokens }, column) => this.parseInline(tokens, getTableColAlignmentStyle(align[column]))),
      ) as ReactNode[][];
    const [headerCells = [], ...bodyCells] = [header, ...rows].map(renderRow);
    return this.renderer.table(
      headerCells,
      bodyCells,
      styles.table,
      styles.tableRow,
      styles.tableCell,
      align,
    );
  }

  private parseInline(tokens: readonly Token[] = [], parentStyle?: MarkdownStyle): ReactNode[] {
    return withKeys(tokens.map((token) => this.renderInline(token, parentStyle)));
  }

  /** The token's own style lies below its parent's. */
  private renderInline(token: Token, parentStyle?: MarkdownStyle): ReactNode {
    const { renderer, styles } = this;
    const image = getImage(token);
    if (image) return this.renderImage(token, image);
    const over = (style: MarkdownStyle) => ({ ...style, ...parentStyle });
    const renderRun = (operation: "strong" | "em" | "del", own: MarkdownStyle) => {
      // Styles add up on the way down: in `**a ~~b~~**`, `b` gets the text style, then
      // strikethrough, then strong, with later ones winning.
      const style = over(own);
      return renderer[operation](this.parseInline((token as Tokens.Strong).tokens, style), style);
    };
    switch (token.type) {
      case "text":
      case "checkbox":
        return renderer.text(this.restoreText(token.raw), over(styles.text));
      case "escape":
        return renderer.escape(decodeHTMLEntities(token.text), over(styles.text));
      case "html":
        return renderer.html(this.restoreText(token.raw), over(styles.text));
      case "strong":
        return renderRun("strong", styles.strong);
      case "em":
        return renderRun("em", styles.em);
      case "del":
        return renderRun("del", styles.strikethrough);
      case "codespan":
        return renderer.codespan(this.restoreText(decodeHTMLEntities(token.text)), over(styles.codespan));
      case "br":
        return renderer.br();
      case "link": {
        if (!token.tokens?.length) return null;
        const { color, fontStyle } = styles.link;
        // Unlike the other runs, a link keeps its own color and font style, even inside a heading.
        const style = { ...over(styles.link), color, fontStyle };
        return renderer.link(this.parseInline(token.tokens, style), this.resolve(token.href), style);
      }
      case "custom": {
        const { identifier, raw, tokens, args } = token as unknown as CustomToken;
        return renderer.custom(identifier, raw, this.parse(tokens), { text: this.restoreText(args.text) });
      }
      default:
        return null;
    }
  }

  /** Renders images and links with a preview card between the lines of text. */
  private renderSiblings(
    tokens: readonly Token[] = [],
    textStyle: MarkdownStyle,
    firstIndex = 0,
  ): ReactNode[] {
    const isSeparate = (token: Token) =>
      getImage(token) !== undefined || (this.hasLinkRule && token.type === "link");
    const nodes: ReactNode[] = [];
    const pieces = splitParagraph(tokens, isSeparate);
    for (const piece of pieces) {
      const isLine = "line" in piece;
      const content = isLine ? piece.line : [piece.single];
      const isLast = piece === pieces.at(-1);
      // `isLast` decides the style of a line, so it belongs to the source: a line that was last
      // renders again once another piece follows.
      const source = `${isLast} ${content.map(({ type, raw }) => type + raw).join("")}`;
      const node = this.renderCached(firstIndex + nodes.length, source, () =>
        isLine
          ? this.renderer.text(this.parseInline(content), isLast ? {} : textStyle)
          : this.renderInline(piece.single),
      );
      if (node !== null && node !== undefined) nodes.push(node);
    }
    return nodes;
  }

  private renderImage(token: Token, image: Tokens.Image): ReactNode {
    const { renderer, styles } = this;
    const address = resolveImageUrl(image.href);
    if (!address) return null;
    const alt = decodeHTMLEntities(image.text) || (image.title ?? undefined);
    return token.type === "link"
      ? renderer.linkImage(this.resolve(token.href), address, alt, styles.image)
      : renderer.image(address, alt, styles.image);
  }

  private resolve(href: string): string {
    return getValidURL(this.baseUrl, href);
  }
}
