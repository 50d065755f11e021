import { StyleSheet, View } from "react-native";
import { SEPARATOR_WIDTH } from "@/components/common/layouts/measures";
import { Header } from "./Header";
import { HorizontalCardList, type HorizontalCardListProps } from "./HorizontalCardList";

type Props = Omit<HorizontalCardListProps, "currentFilter" | "isLoading" | "showVerticalRanking"> & {
  onPressTag?: (name: string) => void;
  onPressMore?: () => void;
};

const styles = StyleSheet.create({ section: { marginTop: 24, gap: SEPARATOR_WIDTH } });

/** A home section with stories in a row. */
export const HorizontalListSection = ({ onPressTag, onPressMore, ...list }: Props) => (
  <View style={styles.section}>
    <Header
      title={list.title}
      tags={list.tags}
      inset={list.inset}
      onPressTag={onPressTag}
      onPressMore={onPressMore}
    />
    <HorizontalCardList {...list} />
  </View>
);
