import type { ReactNode } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import { Typo } from "@/components/common/design/Typo";

type Props = {
  ordered: boolean;
  startIndex?: number;
  markerColor?: string;
  fontFamily?: string;
  li: ReactNode[];
  markerBoxStyle?: ViewStyle;
};

const LINE_HEIGHT = 27;
const BULLET = "•";

const styles = StyleSheet.create({
  // The marker stands on the line of whatever text size the item has.
  row: { flexDirection: "row", alignItems: "baseline" },
  markerBox: { height: LINE_HEIGHT, minWidth: 24, paddingRight: 8, alignItems: "flex-end" },
  marker: { lineHeight: LINE_HEIGHT, fontVariant: ["tabular-nums"] },
  item: { flex: 1 },
});

type ItemProps = Omit<Props, "ordered" | "startIndex" | "li"> & { marker: string; children: ReactNode };

function Item({ marker, markerColor, fontFamily, markerBoxStyle, children }: ItemProps) {
  return (
    <View role="listitem" style={styles.row}>
      <View style={[styles.markerBox, markerBoxStyle]}>
        <Typo fontColor={markerColor} fontFamily={fontFamily} style={styles.marker}>
          {marker}
        </Typo>
      </View>
      <View style={styles.item}>{children}</View>
    </View>
  );
}

export function MarkdownList({ ordered, startIndex = 1, li, ...item }: Props) {
  return (
    <View role="list">
      {li.map((children, index) => (
        <Item key={index} marker={ordered ? `${startIndex + index}.` : BULLET} {...item}>
          {children}
        </Item>
      ))}
    </View>
  );
}
