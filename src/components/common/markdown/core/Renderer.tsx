/*
 * Builds the React Native elements for the `Parser`, which passes children that are already
 * rendered, together with merged styles. Many methods end in `getTextNode` or `getViewNode`, so
 * overriding one of these changes many elements at once. A method may return null, and the parser
 * then leaves the element out. Each instance counts its own keys, which the parser replaces by
 * position wherever it puts elements side by side.
 */
import type { ReactNode } from "react";
import {
  Dimensions,
  ScrollView,
  type StyleProp,
  Text,
  TouchableHighlight,
  View,
  type ViewStyle,
} from "react-native";
import { MarkdownList } from "@/components/common/markdown/blocks/MarkdownList";
import { getTableWidthArr } from "./CustomToken";
import type { MarkdownStyle } from "./getStyles";
import { MDImage, MDSvg } from "./images";
import { onLinkPress } from "./links";

export type Align = "center" | "left" | "right" | null | undefined;
export type CustomArgs = Record<string, string>;

const KEY_PREFIX = "markdown-node-";
const LINK_PROPS = { accessibilityRole: "link", accessibilityHint: "Opens in a new window" } as const;

const asView = (style?: MarkdownStyle) => style as StyleProp<ViewStyle>;

/** Renders one element per token. Subclasses override single methods. */
export class Renderer {
  /**
   * Goes up with each element and isn't reset by rendering, so two renderings of the same token
   * get different keys.
   */
  private keyCount = 0;
  /**
   * Measured once per instance, so all its tables use the same column width.
   */
  private readonly windowWidth = Dimensions.get("window").width;

  /** The parser adds keys to the elements that it combines itself. */
  getKey(): string {
    return KEY_PREFIX + this.keyCount++;
  }

  initializeKeyGenerator() {
    this.keyCount = 0;
  }

  protected getTextNode(children: ReactNode, style?: MarkdownStyle): ReactNode {
    return (
      <Text key={this.getKey()} selectable style={style}>
        {children}
      </Text>
    );
  }

  protected getViewNode(children: ReactNode, style?: MarkdownStyle): ReactNode {
    return (
      <View key={this.getKey()} style={asView(style)}>
        {children}
      </View>
    );
  }

  protected getBlockquoteNode(children: ReactNode, style?: MarkdownStyle): ReactNode {
    return this.getViewNode(children, style);
  }

  paragraph(children: ReactNode, style?: MarkdownStyle): ReactNode {
    return this.getViewNode(children, style);
  }

  blockquote(children: ReactNode, style?: MarkdownStyle): ReactNode {
    return this.getBlockquoteNode(children, style);
  }

  heading(children: ReactNode, style?: MarkdownStyle, _depth?: number): ReactNode {
    return this.getTextNode(children, style);
  }

  /**
   * The horizontal scroll view lets long lines of code run on instead of wrapping.
   */
  code(text: string, _lang?: string, containerStyle?: MarkdownStyle, textStyle?: MarkdownStyle): ReactNode {
    return (
      <ScrollView horizontal key={this.getKey()} contentContainerStyle={asView(containerStyle)}>
        <View>{this.getTextNode(text, textStyle)}</View>
      </ScrollView>
    );
  }

  hr(style?: MarkdownStyle): ReactNode {
    return this.getViewNode(null, style);
  }

  listItem(children: ReactNode, style?: MarkdownStyle): ReactNode {
    return this.getViewNode(children, style);
  }

  list(
    ordered: boolean,
    li: ReactNode[],
    _listStyle?: MarkdownStyle,
    textStyle?: MarkdownStyle,
    startIndex = 1,
  ): ReactNode {
    // A color can also be a platform color object; only a string is passed on to the markers.
    const markerColor = typeof textStyle?.color === "string" ? textStyle.color : undefined;
    return (
      <MarkdownList
        key={this.getKey()}
        ordered={ordered}
        startIndex={startIndex}
        markerColor={markerColor}
        li={li}
      />
    );
  }

  escape(text: string, style?: MarkdownStyle): ReactNode {
    return this.getTextNode(text, style);
  }

  link(children: ReactNode, href: string, style?: MarkdownStyle): ReactNode {
    return (
      <Text key={this.getKey()} selectable {...LINK_PROPS} onPress={onLinkPress(href)} style={style}>
        {children}
      </Text>
    );
  }

  image(uri: string, alt?: string, style?: MarkdownStyle): ReactNode {
    // Only the end of the address counts: `/a.svg` is drawn by `MDSvg`, while `/a.svg?v=2` goes to
    // `MDImage`. A drawing takes its size from its own source and doesn't receive `style`.
    if (uri.endsWith(".svg")) return <MDSvg key={this.getKey()} uri={uri} alt={alt} />;
    return <MDImage key={this.getKey()} uri={uri} alt={alt} style={style} />;
  }

  strong(children: ReactNode, style?: MarkdownStyle): ReactNode {
    return this.getTextNode(children, style);
  }

  em(children: ReactNode, style?: MarkdownStyle): ReactNode {
    return this.getTextNode(children, style);
  }

  del(children: ReactNode, style?: MarkdownStyle): ReactNode {
    return this.getTextNode(children, style);
  }

  codespan(text: string, style?: MarkdownStyle): ReactNode {
    return this.getTextNode(text, style);
  }

  br(): ReactNode {
    // The break is a text holding a newline, which takes effect because inline elements lie inside
    // another `Text`.
    return this.getTextNode("\n", {});
  }

  text(content: ReactNode, style?: MarkdownStyle): ReactNode {
    return this.getTextNode(content, style);
  }

  html(raw: string, style?: MarkdownStyle): ReactNode {
    // The markup appears literally, as text; its tags aren't interpreted.
    return this.getTextNode(raw, style);
  }

  linkImage(href: string, imageUrl: string, alt?: string, style?: MarkdownStyle): ReactNode {
    const image = this.image(imageUrl, alt, style);
    // An override of `image` may return null, and the touchable around it would then be a link
    // without content.
    if (!image) return null;
    return (
      <TouchableHighlight key={this.getKey()} {...LINK_PROPS} onPress={onLinkPress(href)}>
        {/* An image's own press handler would block the link. */}
        <View style={{ pointerEvents: "none" }}>{image}</View>
      </TouchableHighlight>
    );
  }

  table(
    header: ReactNode[][],
    rows: ReactNode[][][],
    tableStyle?: MarkdownStyle,
    rowStyle?: MarkdownStyle,
    cellStyle?: MarkdownStyle,
    _align?: Align[],
  ): ReactNode {
    // The header decides the number of columns. With three of them in a window 400 wide, each cell
    // is 173 wide. A row with fewer cells is filled up with empty boxes, and surplus cells aren't
    // shown.
    const widths = getTableWidthArr(header.length, this.windowWidth);
    const renderCells = (cells: ReactNode[][], getCellKey: (column: number) => string) =>
      widths.map((width, column) => (
        <View key={getCellKey(column)} style={{ width }}>
          <View style={asView(cellStyle)}>{cells[column]}</View>
        </View>
      ));
    return (
      <ScrollView horizontal key={this.getKey()}>
        <View style={asView(tableStyle)}>
          <View style={asView(rowStyle)}>{renderCells(header, (column) => `header-cell-${column}`)}</View>
          {rows.map((cells, row) => (
            <View key={`row-${row}`} style={asView(rowStyle)}>
              {renderCells(cells, (column) => `row-cell-${column}-${row}`)}
            </View>
          ))}
        </View>
      </ScrollView>
    );
  }

  custom(_identifier: string, _raw: string, _children: ReactNode[], _args: CustomArgs): ReactNode {
    // Custom tokens show nothing unless a subclass overrides this and draws them by `identifier`.
    // The parser hands over the rendered children and the restored text.
    return null;
  }
}
