/*
 * Draws a table cell as a single text at the width its row hands down. For a header cell, the bold
 * weight and its font family also go to redrawElements along with the content, while other content
 * is drawn unchanged.
 */
import type { ReactNode } from "react";
import { Typo } from "@/components/common/design/Typo";
import type { Align } from "@/components/common/markdown/core/Renderer";
import { type NovelFontId, resolveNovelFontFamily } from "@/components/common/markdown/novelFonts";
import { redrawElements } from "@/components/common/markdown/redrawElements";

export type TableCellProps = {
  children: ReactNode;
  columnWidth: number;
  align?: Align;
  isHeader?: boolean;
  novelFontId?: NovelFontId;
};

/** All pieces of a cell as one text, which wraps within the column. */
export function TableCell({ children, columnWidth, align, isHeader = false, novelFontId }: TableCellProps) {
  const weight = isHeader ? "bold" : "regular";
  // Resolved with the cell's weight; without a font id, or with "pretendard", no family is passed.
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
      {isHeader ? redrawElements(children, { weight, fontFamily }) : children}
    </Typo>
  );
}
