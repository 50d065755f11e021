/*
 * Fills the list's place with ten placeholder rows; those that do not fit are clipped, and screen
 * readers skip them all.
 */
import { range } from "es-toolkit/math/range";
import { StyleSheet, View } from "react-native";
import { PartyChatNowVerticalListItemSkeleton } from "./PartyChatNowVerticalListItemSkeleton";

const ROWS = 10;

const styles = StyleSheet.create({ list: { flex: 1, overflow: "hidden" } });

export const PartyChatNowVerticalListSkeleton = () => (
  <View aria-hidden style={styles.list}>
    {range(ROWS).map((row) => (
      <PartyChatNowVerticalListItemSkeleton key={row} />
    ))}
  </View>
);
