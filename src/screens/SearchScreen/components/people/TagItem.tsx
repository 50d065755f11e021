/*
 * Draws one found tag as a ResultRow, with a round hash badge for a picture and the number of
 * works below the name. A press gives the caller the whole item.
 */
import Hash from "lucide-react-native/icons/hash";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import type { TagSearchItem } from "@/features/search/records";
import { ResultRow } from "./ResultRow";

type Props = { item: TagSearchItem; onPressItem: (item: TagSearchItem) => void };

/**
 * The radius is half the side, 20 of 40, which makes a circle. The colours are added at render
 * because they come from the theme.
 */
const styles = StyleSheet.create({
  badge: {
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 1,
    alignItems: "center",
    justifyContent: "center",
  },
});

export function TagItem({ item, onPressItem }: Props) {
  const { colors } = useColors();
  return (
    <ResultRow
      picture={
        <View style={[styles.badge, { borderColor: colors.border, backgroundColor: colors.accent }]}>
          <ThemedIcon width={24} color="lineGray1">
            <Hash />
          </ThemedIcon>
        </View>
      }
      title={item.tag}
      figures={`작품 ${item.count}개`}
      onPress={() => onPressItem(item)}
    />
  );
}
