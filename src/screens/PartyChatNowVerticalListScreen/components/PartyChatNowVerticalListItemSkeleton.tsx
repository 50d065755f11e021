/*
 * Stands in for one list row while the list loads, with bones for the picture, the texts and the
 * button.
 */
import { StyleSheet, View } from "react-native";
import { Bone } from "@/components/story/CardSkeletons";
import { PARTY_CHAT_NOW_VERTICAL_LIST_SECTION_ITEM_HEIGHT } from "./PARTY_CHAT_NOW_VERTICAL_LIST_SECTION_ITEM_HEIGHT";

/**
 * Shares the real row's height, so both kinds advance by 160. The padding of 16 above and below
 * leaves 128, enough for the bone of 100.
 */
const styles = StyleSheet.create({
  row: {
    height: PARTY_CHAT_NOW_VERTICAL_LIST_SECTION_ITEM_HEIGHT,
    paddingVertical: 16,
    flexDirection: "row",
    gap: 12,
  },
  texts: { flex: 1, gap: 12 },
  line: { flexDirection: "row", justifyContent: "space-between" },
});

export const PartyChatNowVerticalListItemSkeleton = () => (
  <View style={styles.row}>
    <Bone width={100} height={100} radius={12} />
    <View style={styles.texts}>
      <View style={styles.line}>
        <Bone width={100} height={12} radius={4} />
        <Bone width={37} height={12} radius={4} />
      </View>
      <Bone width="100%" height={36} radius={4} />
      <Bone width={80} height={20} radius={4} />
    </View>
    <Bone width={24} height={24} radius={4} />
  </View>
);
