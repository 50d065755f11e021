/*
 * Builds a card's placeholder from bones: a cover of the given size, then three bars at 80, 60 and
 * 50 percent of its width. The whole is hidden from screen readers, as it holds nothing to read.
 */
import { StyleSheet, View } from "react-native";
import type { StoryImageSize } from "@/components/story/getStoryImageSize";
import { Bone } from "./Bone";

const styles = StyleSheet.create({ card: { gap: 8 }, texts: { gap: 4, paddingLeft: 2 } });

/** Stands in for a story's card. */
export const CharacterCardSkeleton = ({ imageWidth, imageHeight }: StoryImageSize) => (
  <View aria-hidden style={[styles.card, { width: imageWidth }]}>
    <Bone width={imageWidth} height={imageHeight} radius={12} />
    <View style={styles.texts}>
      <Bone width={imageWidth * 0.8} height={18} radius={4} />
      <Bone width={imageWidth * 0.6} height={18} radius={4} />
      <Bone width={imageWidth * 0.5} height={14} radius={4} />
    </View>
  </View>
);
