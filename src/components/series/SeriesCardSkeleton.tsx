/*
 * Draws a placeholder in the proportions of a card, hidden from screen readers. A length of 100
 * gives a cover of 100 by 150 and two text bars 90 and 60 wide.
 */
import { StyleSheet, View } from "react-native";
import { Bone } from "@/components/story/CardSkeletons";

const styles = StyleSheet.create({ card: { gap: 8 }, texts: { gap: 4, paddingLeft: 2 } });

/** Stands in for a series' card. */
export const SeriesCardSkeleton = ({ imageLength }: { imageLength: number }) => (
  <View aria-hidden style={[styles.card, { width: imageLength }]}>
    <Bone width={imageLength} height={imageLength * 1.5} radius={8} />
    <View style={styles.texts}>
      <Bone width={imageLength * 0.9} height={14} radius={4} />
      <Bone width={imageLength * 0.6} height={14} radius={4} />
    </View>
  </View>
);
