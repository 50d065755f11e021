/*
 * Places a title-sized bar over a row of placeholder cards and hands its props on to that row
 * untouched.
 */
import { StyleSheet, View } from "react-native";
import { HOME_SECTION_HEADER_HEIGHT, PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import type { StoryImageSize } from "@/components/story/getStoryImageSize";
import { Bone } from "@/components/story/skeletons/Bone";
import { HomeHorizontalSkeleton } from "./HomeHorizontalSkeleton";

/**
 * The header takes its height from the shared `HOME_SECTION_HEADER_HEIGHT`, so the bar is centred
 * in it and doesn't set the height itself.
 */
const styles = StyleSheet.create({
  header: {
    height: HOME_SECTION_HEADER_HEIGHT,
    justifyContent: "center",
    paddingHorizontal: PADDING_HORIZONTAL,
    marginBottom: 8,
  },
});

/** Stands in for a home section whose cards scroll sideways. */
export const HomeHorizontalListSectionSkeleton = (props: StoryImageSize & { section: string }) => (
  <View>
    <View style={styles.header}>
      <Bone width={150} height={20} radius={5} />
    </View>
    <HomeHorizontalSkeleton {...props} />
  </View>
);
