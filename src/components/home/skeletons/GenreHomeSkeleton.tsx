/*
 * Draws a placeholder row of chips and, below it, the placeholder of a home page, with card sizes
 * measured for sideways scrolling.
 */
import { StyleSheet, View } from "react-native";
import { PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { Bone } from "@/components/story/skeletons/Bone";
import { useGetStoryImageSize } from "@/components/story/useGetStoryImageSize";
import { HomeBFFSectionsSkeleton } from "./HomeBFFSectionsSkeleton";

/**
 * Widths of the chips. 76 occurs three times, so the index serves as key. Together with four gaps
 * of 8 they take 382 + 32 = 414, and `overflow` clips what a narrow screen can't hold.
 */
const CHIPS = [50, 76, 76, 104, 76];

const styles = StyleSheet.create({
  chips: {
    height: 50,
    marginVertical: 8,
    paddingHorizontal: PADDING_HORIZONTAL,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    overflow: "hidden",
  },
});

/** Stands in for a home whose genres aren't known yet. */
export function GenreHomeSkeleton() {
  const cards = useGetStoryImageSize({ horizontalScroll: true });
  return (
    <>
      <View aria-hidden style={styles.chips}>
        {CHIPS.map((width, index) => (
          <Bone key={index} width={width} height={36} radius={18} />
        ))}
      </View>
      <HomeBFFSectionsSkeleton name="first" {...cards} />
    </>
  );
}
