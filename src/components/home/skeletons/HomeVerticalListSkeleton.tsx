/*
 * Shows a header with two bars above a placeholder grid. The caller decides the image size and the
 * number of columns, and both go straight to `VerticalCardListSkeleton`.
 */
import { StyleSheet, View } from "react-native";
import { HOME_SECTION_HEADER_HEIGHT, PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import type { StoryImageSize } from "@/components/story/getStoryImageSize";
import { Bone } from "@/components/story/skeletons/Bone";
import { VerticalCardListSkeleton } from "@/components/story/skeletons/VerticalCardListSkeleton";

type Props = StoryImageSize & { columnCount: number; isRanking?: boolean };

/**
 * `space-between` pushes the 150 wide bar to the left edge and the 50 wide one to the right, where
 * the grid's header has its title and its sort.
 */
const styles = StyleSheet.create({
  list: { paddingTop: 12 },
  header: {
    height: HOME_SECTION_HEADER_HEIGHT,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: PADDING_HORIZONTAL,
    marginBottom: 20,
  },
});

/** Stands in for a home page that is one grid. A ranking looks the same. */
export const HomeVerticalListSkeleton = ({ imageWidth, imageHeight, columnCount }: Props) => (
  <View style={styles.list}>
    <View style={styles.header}>
      <Bone width={150} height={20} radius={5} />
      <Bone width={50} height={20} radius={5} />
    </View>
    <VerticalCardListSkeleton imageWidth={imageWidth} imageHeight={imageHeight} columnCount={columnCount} />
  </View>
);
