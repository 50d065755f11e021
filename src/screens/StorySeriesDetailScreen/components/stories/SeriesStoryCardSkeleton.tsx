/*
 * Holds the place of one story card while the list loads: a cover with two shorter text lines,
 * both cut from the card's width so that they scale with the column count.
 */
import { StyleSheet, View } from "react-native";
import { ShimmerSkeleton } from "@/components/common/visuals/ShimmerSkeleton";

type Props = { cardWidth: number; cardHeight: number };

const styles = StyleSheet.create({ card: { gap: 8 } });

export const SeriesStoryCardSkeleton = ({ cardWidth, cardHeight }: Props) => (
  <View style={styles.card}>
    <ShimmerSkeleton width={cardWidth} height={cardHeight} borderRadius={8} />
    <ShimmerSkeleton width={cardWidth * 0.85} height={14} borderRadius={4} />
    <ShimmerSkeleton width={cardWidth * 0.6} height={12} borderRadius={4} />
  </View>
);
