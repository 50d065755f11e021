/*
 * Draws an ordered or bulleted list as rows, each with a marker box beside content that was
 * rendered beforehand.
 */
import type { ReactNode } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import { Typo, type TypoProps } from "@/components/common/design/Typo";

export type MarkdownListProps = {
  ordered: boolean;
  /**
   * Number of the first item: 3 with two items gives "3." and "4.". Bulleted lists ignore it.
   */
  startIndex?: number;
  /** Text size of the items. */
  size?: TypoProps["size"];
  markerColor?: string;
  fontFamily?: string;
  li: ReactNode[];
  /**
   * Applied after the default box style, so its values win.
   */
  markerBoxStyle?: ViewStyle;
};

const BULLET = "•";

/**
 * Markers are set to the right with digits of equal width, so "9." and "10." end at the same
 * place. A marker too wide for the box's minimum makes it grow.
 */
const styles = StyleSheet.create({
  list: { paddingVertical: 4 },
  // Aligns the marker with the item's first line.
  row: { flexDirection: "row", alignItems: "baseline", minHeight: 27 },
  markerBox: { minWidth: 24, paddingRight: 8, alignItems: "flex-end" },
  marker: { fontVariant: ["tabular-nums"] },
  item: { flex: 1 },
});

type ItemProps = Omit<MarkdownListProps, "ordered" | "startIndex" | "li"> & {
  marker: string;
  children: ReactNode;
};

function Item({ marker, size, markerColor, fontFamily, markerBoxStyle, children }: ItemProps) {
  return (
    <View role="listitem" style={styles.row}>
      <View style={[styles.markerBox, markerBoxStyle]}>
        <Typo size={size} fontColor={markerColor} fontFamily={fontFamily} style={styles.marker}>
          {marker}
        </Typo>
      </View>
      <View style={styles.item}>{children}</View>
    </View>
  );
}

export function MarkdownList({ ordered, startIndex = 1, li, ...item }: MarkdownListProps) {
  return (
    <View role="list" style={styles.list}>
      {li.map((children, index) => (
        <Item key={index} marker={ordered ? `${startIndex + index}.` : BULLET} {...item}>
          {children}
        </Item>
      ))}
    </View>
  );
}
