/*
 * Draws grey rows in the shape of the party entries while the list loads. It shares the list's
 * height and row height, so the real entries take over without a jump.
 */
import { range } from "es-toolkit/math/range";
import { StyleSheet, View } from "react-native";
import { Bone } from "@/components/story/CardSkeletons";
import {
  PARTY_CHAT_NOW_SECTION_LIST_ITEM_HEIGHT as ITEM_HEIGHT,
  PARTY_CHAT_NOW_SECTION_LIST_COMPONENT_HEIGHT as LIST_HEIGHT,
} from "./sizes";

/**
 * Four rows make 496 points, more than the window's 380, so the last is cut off after 8 points
 * just as in the real list.
 */
const ROWS = 4;

const styles = StyleSheet.create({
  list: { height: LIST_HEIGHT, overflow: "hidden" },
  row: { height: ITEM_HEIGHT, paddingVertical: 8, flexDirection: "row", alignItems: "center", gap: 12 },
  texts: { flex: 1, height: 60 },
  top: { flexDirection: "row", justifyContent: "space-between", marginBottom: 6 },
  host: { marginTop: 4 },
});

/**
 * Hidden from screen readers, because the bones carry no content.
 */
export const PartyChatNowSectionListSkeleton = () => (
  <View aria-hidden style={styles.list}>
    {range(ROWS).map((row) => (
      <View key={row} style={styles.row}>
        <Bone width={73} height={108} radius={8} />
        <View style={styles.texts}>
          <View style={styles.top}>
            <Bone width={100} height={12} radius={4} />
            <Bone width={37} height={12} radius={4} />
          </View>
          <Bone width="100%" height={16} radius={4} />
          <View style={styles.host}>
            <Bone width={100} height={12} radius={4} />
          </View>
        </View>
      </View>
    ))}
  </View>
);
