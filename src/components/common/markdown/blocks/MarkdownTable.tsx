import type { ReactNode } from "react";
import { ScrollView, type StyleProp, View, type ViewStyle } from "react-native";
import { VStack } from "@/components/common/design/stacks/VStack";
import type { Align } from "@/components/common/markdown/core/Renderer";
import type { NovelFontId } from "@/components/common/markdown/novelFonts";
import { useMeasuredWidth } from "@/components/common/markdown/useMeasuredWidth";
import { getColumnWidths } from "./getColumnWidths";
import { TableRow } from "./TableRow";

type Props = {
  header: ReactNode[][];
  rows: ReactNode[][][];
  align: Align[];
  style?: StyleProp<ViewStyle>;
  /** Stretches the columns over the whole width. */
  fill?: boolean;
  marginHorizontal?: number;
  novelFontId?: NovelFontId;
};

/** A table that scrolls sideways when it is wider than its place. */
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
