import { cloneElement, isValidElement, type ReactNode } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo, type TypoProps } from "@/components/common/design/Typo";
import type { ColorTokens } from "@/components/common/design/tokens/colors";
import type { TypoSize, TypoWeight } from "@/components/common/design/tokens/typography";
import { View } from "@/components/common/design/View";
import { Analytics } from "@/services/analytics/Analytics";
import { BlockQuoteUI } from "./blocks/BlockQuoteUI";
import { CodeBlockUI, MarkdownCodeSpan } from "./blocks/CodeBlockUI";
import { MarkdownList, type MarkdownListProps } from "./blocks/MarkdownList";
import { MarkdownTable, restyleTexts } from "./blocks/MarkdownTable";
import type { MarkdownStyle } from "./core/getStyles";
import { type Align, type CustomArgs, Renderer } from "./core/Renderer";
import { MarkdownImageView } from "./images";
import LinkUI from "./links/LinkUI";
import { getHeadingTypography, type NovelFontId, resolveNovelFontFamily } from "./novelFonts";
import type { MarkdownRendererProps } from "./useMarkdownRenderer";

const EMPHASIS_IN_OWN_MESSAGE = "#C7C5BD";

/** Renders markdown with the design system. Subclasses override single methods. */
export class MarkdownRenderer extends Renderer {
  novelFontId?: NovelFontId;
  /** Horizontal padding of paragraphs. */
  protected readonly inset: number = 0;
  /** Size of plain text and list markers. Other inline text is always "base". */
  protected readonly bodySize: TypoSize = "base";
  protected readonly tableMargin?: number;

  constructor(
    readonly props: MarkdownRendererProps,
    readonly theme: ColorTokens,
  ) {
    super();
  }

  getCustomFontFamily(weight: TypoWeight): string | undefined {
    if (!this.novelFontId || this.novelFontId === "pretendard") return undefined;
    return resolveNovelFontFamily(this.novelFontId, weight === "semibold" ? "semiBold" : weight);
  }

  protected get bodyProps(): Partial<TypoProps> {
    return {
      size: "base",
      weight: "regular",
      fontFamily: this.getCustomFontFamily("regular"),
      allowFontScaling: this.props.allowFontScaling,
    };
  }

  protected get markerProps(): Pick<MarkdownListProps, "fontFamily" | "markerBoxStyle"> {
    return { fontFamily: this.getCustomFontFamily("regular") };
  }

  protected renderBody(content: ReactNode, props?: Partial<TypoProps>): ReactNode {
    return (
      <Typo key={this.getKey()} {...this.bodyProps} {...props}>
        {content}
      </Typo>
    );
  }

  /** Applies text props to a run. Nested runs keep their own. */
  protected redrawRun(children: ReactNode, change: Partial<TypoProps>): ReactNode {
    const nodes = Array.isArray(children) ? children : [children];
    return nodes.map((child) =>
      isValidElement<TypoProps>(child) ? cloneElement(child, change) : this.renderBody(child),
    );
  }

  override text(content: ReactNode, style?: MarkdownStyle): ReactNode {
    const weight = style?.fontWeight === "bold" ? "semibold" : "regular";
    return this.renderBody(content, {
      size: this.bodySize,
      weight,
      fontFamily: this.getCustomFontFamily(weight),
      fontColor: this.props.isUserMessage ? "whiteAllMode" : undefined,
      textDecorationLine: style?.textDecorationLine,
    });
  }

  override heading(children: ReactNode, _style?: MarkdownStyle, depth = 3): ReactNode {
    const { size, weight } = getHeadingTypography(depth);
    const props = { size, weight, fontFamily: this.getCustomFontFamily(weight) };
    return this.renderBody(restyleTexts(children, props), {
      ...props,
      role: "heading",
      ...{ "aria-level": depth },
      mv: typeof children === "string" ? 8 : 6,
      ph: this.inset,
    });
  }

  override strong(children: ReactNode, _style?: MarkdownStyle): ReactNode {
    const fontFamily = this.getCustomFontFamily("semibold");
    return this.redrawRun(children, { size: "base", weight: "semibold", fontFamily });
  }

  /** Hangul has no italics, so emphasis is grey. */
  override em(children: ReactNode, _style?: MarkdownStyle): ReactNode {
    const fontColor = this.props.isUserMessage ? EMPHASIS_IN_OWN_MESSAGE : "lineGray2";
    return this.redrawRun(children, { fontColor });
  }

  override del(children: ReactNode, _style?: MarkdownStyle): ReactNode {
    return this.redrawRun(children, {
      size: "base",
      weight: "regular",
      fontFamily: this.getCustomFontFamily("regular"),
      textDecorationLine: "line-through",
    });
  }

  override custom(identifier: string, _raw: string, _children: ReactNode[], { text }: CustomArgs): ReactNode {
    if (identifier === "tilde") return this.renderBody(text);
    if (identifier === "underline") return this.renderBody(text, { textDecorationLine: "underline" });
    if (identifier !== "highlight") return null;
    return this.renderBody(text, { fontColor: "brandStroke", allowFontScaling: false });
  }

  override html(raw: string, _style?: MarkdownStyle): ReactNode {
    return this.renderBody(raw, { fontColor: this.props.isUserMessage ? "whiteAllMode" : "primary" });
  }

  override escape(text: string, _style?: MarkdownStyle): ReactNode {
    return this.renderBody(text);
  }

  override br(): ReactNode {
    return this.renderBody("\n");
  }

  override codespan(text: string, _style?: MarkdownStyle): ReactNode {
    return (
      <MarkdownCodeSpan
        key={this.getKey()}
        text={text}
        fontFamily={this.getCustomFontFamily("medium")}
        allowFontScaling={this.props.allowFontScaling}
      />
    );
  }

  override code(text: string, lang?: string): ReactNode {
    return (
      <VStack key={this.getKey()} width="100%" mv={8} zIndex={1}>
        <CodeBlockUI code={text} lang={lang} fontFamily={this.getCustomFontFamily("semibold")} />
      </VStack>
    );
  }

  override blockquote(children: ReactNode): ReactNode {
    return <BlockQuoteUI key={this.getKey()}>{children}</BlockQuoteUI>;
  }

  override list(
    ordered: boolean,
    li: ReactNode[],
    _listStyle?: MarkdownStyle,
    _textStyle?: MarkdownStyle,
    startIndex?: number,
  ): ReactNode {
    return (
      <MarkdownList
        key={this.getKey()}
        ordered={ordered}
        startIndex={startIndex}
        size={this.bodySize}
        markerColor={this.theme.primary}
        {...this.markerProps}
        li={li}
      />
    );
  }

  override table(
    header: ReactNode[][],
    rows: ReactNode[][][],
    _tableStyle?: MarkdownStyle,
    _rowStyle?: MarkdownStyle,
    _cellStyle?: MarkdownStyle,
    align: Align[] = [],
  ): ReactNode {
    return (
      <MarkdownTable
        key={this.getKey()}
        fill
        marginHorizontal={this.tableMargin}
        header={header}
        rows={rows}
        align={align}
        novelFontId={this.novelFontId}
      />
    );
  }

  override hr(): ReactNode {
    return <View key={this.getKey()} role="separator" height={1} mv={32} mh={this.inset} bg="border" />;
  }

  override image(uri: string, alt?: string): ReactNode {
    if (this.props.hideImage) return null;
    return (
      <MarkdownImageView
        key={this.getKey()}
        uri={uri}
        alt={alt}
        containerPadding={this.props.containerPadding}
      />
    );
  }

  override link(children: ReactNode, href: string): ReactNode {
    const { onLink, shouldRenderOgPreview = false, shouldUseShortLink } = this.props;
    return (
      <LinkUI
        key={this.getKey()}
        link={href}
        shouldUseShortLink={shouldUseShortLink}
        shouldRenderOgPreview={shouldRenderOgPreview}
        fontFamily={this.getCustomFontFamily("regular")}
        onLink={(address) => {
          Analytics.logEvent("click_track_url", {
            feature_name: "",
            screen_name: "ChatScreen",
            service_detail: "chat",
            url_link: address,
          });
          onLink?.(address);
        }}
      >
        {children}
      </LinkUI>
    );
  }
}
