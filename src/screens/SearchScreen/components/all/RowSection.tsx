/*
 * Vertical section shell for accounts and tags: a header with title and count, an icon button that
 * opens all results, and the rows given as children.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { SearchContentHeader } from "../results/SearchContentHeader";

type Props = { title: string; totalCount: number; onPressAll: () => void; children: ReactNode };

/**
 * The gap of 12 falls once, between header and list, because the children share a View of their
 * own. The icon is 20 wide and has a hitSlop of 12 on each side, so it reacts to touches across
 * 44.
 */
const styles = StyleSheet.create({
  section: { gap: 12, paddingHorizontal: PADDING_HORIZONTAL, paddingBottom: 36 },
  header: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
});

/** The first accounts or tags of a search. */
export const RowSection = ({ title, totalCount, onPressAll, children }: Props) => (
  <View style={styles.section}>
    <View style={styles.header}>
      <SearchContentHeader title={title} totalCount={totalCount} />
      <ThemedIcon.Pressable
        width={20}
        color="lineGray1"
        hitSlop={12}
        accessibilityRole="button"
        accessibilityLabel={`${title} 전체보기`}
        onPress={onPressAll}
      >
        <ChevronRight />
      </ThemedIcon.Pressable>
    </View>
    <View>{children}</View>
  </View>
);
