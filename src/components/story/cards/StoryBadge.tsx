/*
 * Draws the badge a work carries itself: an animation when its content type is `lottie`, a still
 * image component for any other type. Both are squares of `side`, taken out of the flow and pinned
 * to the corner.
 */
import { StyleSheet, View } from "react-native";
import { Image } from "@/components/common/images/Image";
import type { ContentBadge } from "@/features/content/records";
import { Animation } from "@/platform/animation/Animation";

const styles = StyleSheet.create({ corner: { position: "absolute", top: 0, right: 0 } });

/** A work's own badge, in the cover's upper right corner. */
export const StoryBadge = ({ badge, side }: { badge: ContentBadge; side: number }) => (
  <View style={styles.corner}>
    {badge.content.type === "lottie" ? (
      <Animation source={badge.content.url} width={side} height={side} />
    ) : (
      <Image uri={badge.content.url} width={side} height={side} />
    )}
  </View>
);
