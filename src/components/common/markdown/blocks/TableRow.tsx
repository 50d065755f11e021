/*
 * Lays out the cells of one table row side by side, with a thin line before each cell but the
 * first.
 */
import { Fragment, type ReactNode } from "react";
import { HStack } from "@/components/common/design/stacks/HStack";
import { View } from "@/components/common/design/View";
import { TableCell, type TableCellProps } from "./TableCell";

type Props = Pick<TableCellProps, "isHeader" | "novelFontId"> & {
  /** One entry for each cell. */
  children: ReactNode[];
  /**
   * Sets the number of cells: with three widths and two children the third cell is empty, and a
   * fourth child isn't drawn. The header and the rows need the same widths to line up.
   */
  columnWidths: number[];
  align: TableCellProps["align"][];
  isLast?: boolean;
};

export function TableRow({ children, columnWidths, align, isHeader, isLast = false, novelFontId }: Props) {
  return (
    <HStack role="row" borderBottomColor="lineGray3" borderBottomWidth={isLast ? 0.5 : 1}>
      {columnWidths.map((columnWidth, column) => (
        <Fragment key={column}>
          {column > 0 && <View width={1} bg="lineGray3" />}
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
