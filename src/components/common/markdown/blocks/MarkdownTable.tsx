/*
 * Draws a table whose columns are sized from the container's width and the length of their texts.
 * The container is measured on layout, so the first render uses the minimum widths and a later one
 * the real share. One list of widths goes to the header and to the rows, which keeps their cells
 * aligned. When the columns and margins exceed the container, the table scrolls sideways.
 */
import { cloneElement, Fragment, isValidElement, type ReactNode } from "react";
import { ScrollView, type StyleProp, View, type ViewStyle } from "react-native";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo, type TypoProps } from "@/components/common/design/Typo";
import { View as DesignView } from "@/components/common/design/View";
import type { Align } from "@/components/common/markdown/core/Renderer";
import { useMeasuredWidth } from "@/components/common/markdown/images";
import { type NovelFontId, resolveNovelFontFamily } from "@/components/common/markdown/novelFonts";

/** Changes the props of all texts within rendered elements. */
export function restyleTexts(node: ReactNode, change: Partial<TypoProps>): ReactNode {
  if (Array.isArray(node)) return node.map((each) => restyleTexts(each, change));
  // Strings, numbers and empty nodes have no props to change and are returned as they are.
  if (!isValidElement<TypoProps>(node)) return node;
  const { children } = node.props;
  // An element around other elements gets the change as well, and its children are replaced by
  // restyled ones; a plain string child is left alone.
  return cloneElement(
    node,
    typeof children === "string" ? change : { ...change, children: restyleTexts(children, change) },
  );
}

type TextProps = { children?: ReactNode; text?: string };

/** Length of all text in rendered elements. */
function getTextLength(node: ReactNode): number {
  if (typeof node === "string") return node.length;
  if (Array.isArray(node)) return node.reduce((sum: number, each) => sum + getTextLength(each), 0);
  if (!isValidElement<TextProps>(node)) return 0;
  // Some elements carry their words in a text prop instead of children, so both are counted.
  return getTextLength(node.props.children) + (node.props.text?.length ?? 0);
}

export const MIN_COLUMN_WIDTH = 100;
export const MAX_COLUMN_WIDTH = 200;
/**
 * Measured in characters: 35 still count as short, 36 make the column long.
 */
const LONG_TEXT = 35;
/** Border width on each side. */
const FRAME = 1;

type Options = {
  /**
   * One entry per column, each a list of the cell's pieces; rows adds a level for the row.
   */
  header: ReactNode[][];
  rows: ReactNode[][][];
  /** Undefined before the first layout. */
  containerWidth?: number;
  fill: boolean;
  marginHorizontal: number;
};

/** Columns share the container's width when they fill it; columns with long text are wider. */
function getColumnWidths({ header, rows, containerWidth = 0, fill, marginHorizontal }: Options): number[] {
  // With fill, a container of 363, margins of 1 and three columns, the share is (363 - 2 - 1) / 3
  // = 120. Before measuring it is (0 - 2 - 1) / 3 = -1, and the minimum of 100 takes over.
  const share = fill ? (containerWidth - 2 * marginHorizontal - FRAME) / header.length : 0;
  const base = Math.max(MIN_COLUMN_WIDTH, share);
  return header.map((cell, column) => {
    // One long cell anywhere in the column is enough. A row that lacks this cell counts as length
    // 0.
    const isLong = [cell, ...rows.map((cells) => cells[column])].some(
      (content) => getTextLength(content) > LONG_TEXT,
    );
    // A share above 200 is kept, so a long column is never narrower than a short one.
    return isLong ? Math.max(base, MAX_COLUMN_WIDTH) : base;
  });
}

type TableCellProps = {
  children: ReactNode;
  columnWidth: number;
  align?: Align;
  isHeader?: boolean;
  novelFontId?: NovelFontId;
};

/** Joins a cell's content into one text that wraps. */
function TableCell({ children, columnWidth, align, isHeader = false, novelFontId }: TableCellProps) {
  const weight = isHeader ? "bold" : "regular";
  // The family is resolved for the weight, so header cells can have another one than body cells.
  // For "pretendard" none is passed.
  const fontFamily =
    novelFontId && novelFontId !== "pretendard" ? resolveNovelFontFamily(novelFontId, weight) : undefined;
  return (
    <Typo
      role={isHeader ? "columnheader" : "cell"}
      weight={weight}
      fontFamily={fontFamily}
      ph={16}
      pv={8}
      style={{ width: columnWidth, textAlign: align ?? undefined }}
    >
      {isHeader ? restyleTexts(children, { weight, fontFamily }) : children}
    </Typo>
  );
}

type TableRowProps = Pick<TableCellProps, "isHeader" | "novelFontId"> & {
  children: ReactNode[];
  /**
   * Decides how many cells are drawn: surplus children are dropped, and a missing one leaves an
   * empty cell.
   */
  columnWidths: number[];
  align: TableCellProps["align"][];
  isLast?: boolean;
};

function TableRow({ children, columnWidths, align, isHeader, isLast = false, novelFontId }: TableRowProps) {
  return (
    <HStack role="row" borderBottomColor="lineGray3" borderBottomWidth={isLast ? 0.5 : 1}>
      {columnWidths.map((columnWidth, column) => (
        <Fragment key={column}>
          {column > 0 && <DesignView width={1} bg="lineGray3" />}
          <TableCell
            columnWidth={columnWidth}
            align={align[column]}
            isHeader={isHeader}
            novelFontId={novelFontId}
          >
            {children[column]}
          </TableCell>
        </Fragment>
      ))}
    </HStack>
  );
}

type Props = {
  header: ReactNode[][];
  rows: ReactNode[][][];
  align: Align[];
  style?: StyleProp<ViewStyle>;
  /** Extends the columns to the full width. */
  fill?: boolean;
  marginHorizontal?: number;
  novelFontId?: NovelFontId;
};

/** Scrolls horizontally when it is wider than its container. */
export function MarkdownTable({
  header,
  rows,
  align,
  style,
  fill = false,
  marginHorizontal = 1,
  novelFontId,
}: Props) {
  const { ref, width: containerWidth, onLayout } = useMeasuredWidth();
  const columnWidths = getColumnWidths({ header, rows, containerWidth, fill, marginHorizontal });
  // Starts from both margins: three columns of 120 make 362, which fits in 363 and keeps scrolling
  // off; widening one to 200 makes 442 and turns it on.
  const tableWidth = columnWidths.reduce((sum, width) => sum + width, 2 * marginHorizontal);
  const common = { columnWidths, align, novelFontId };
  return (
    <View ref={ref} onLayout={onLayout}>
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEnabled={containerWidth !== undefined && tableWidth > containerWidth}
        contentContainerStyle={style}
      >
        <VStack
          role="table"
          mt={4}
          mb={12}
          mh={marginHorizontal}
          borderColor="lineGray3"
          borderWidth={0.5}
          style={{ borderBottomWidth: 0 }}
        >
          <TableRow {...common} isHeader>
            {header}
          </TableRow>
          {rows.map((cells, row) => (
            <TableRow key={row} {...common} isLast={row === rows.length - 1}>
              {cells}
            </TableRow>
          ))}
        </VStack>
      </ScrollView>
    </View>
  );
}
