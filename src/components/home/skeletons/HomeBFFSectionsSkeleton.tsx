/*
 * Stacks a square banner and two placeholder rows of cards with a 12 high gap between them. The
 * card size passes through unchanged to both rows.
 */
import { StyleSheet, View } from "react-native";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { EmptyBlock } from "@/components/home/EmptyBlock";
import type { StoryImageSize } from "@/components/story/getStoryImageSize";
import { Bone } from "@/components/story/skeletons/Bone";
import { HomeHorizontalListSectionSkeleton } from "./HomeHorizontalListSectionSkeleton";

/** `name` is the genre's. */
type Props = StoryImageSize & { name: string };

const styles = StyleSheet.create({ page: { flex: 1 }, banner: { marginTop: 12, marginBottom: 24 } });

/** Stands in for a home page that begins with a banner. */
export function HomeBFFSectionsSkeleton({ name, ...size }: Props) {
  // The frame's width is used for both sides of the banner, so it stays square. The rows get
  // distinct ids from `name`: "first" gives "first-first" and "first-second".
  const { width } = useWindowFrame();
  return (
    <View style={styles.page}>
      <View style={styles.banner}>
        <Bone width={width} height={width} />
      </View>
      <HomeHorizontalListSectionSkeleton section={`${name}-first`} {...size} />
      <EmptyBlock height={12} />
      <HomeHorizontalListSectionSkeleton section={`${name}-second`} {...size} />
    </View>
  );
}
