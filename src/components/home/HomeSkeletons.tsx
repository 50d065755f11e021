import { range } from "es-toolkit/math/range";
import { StyleSheet, View } from "react-native";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import {
  HOME_SECTION_HEADER_HEIGHT,
  PADDING_HORIZONTAL,
  SEPARATOR_WIDTH,
} from "@/components/common/layouts/measures";
import { Bone, CharacterCardSkeleton, VerticalCardListSkeleton } from "@/components/story/CardSkeletons";
import { type StoryImageSize, useGetStoryImageSize } from "@/components/story/storyLayout";
import { EmptyBlock } from "./spacers";

type HomeHorizontalSkeletonProps = StoryImageSize & { section: string };

const CARDS = 10;

const HomeHorizontalSkeletonStyles = StyleSheet.create({
  row: {
    flexDirection: "row",
    gap: SEPARATOR_WIDTH,
    paddingHorizontal: PADDING_HORIZONTAL,
    overflow: "hidden",
  },
});

/** Stands in for the cards of a row. */
export const HomeHorizontalSkeleton = ({ section, ...size }: HomeHorizontalSkeletonProps) => (
  <View style={HomeHorizontalSkeletonStyles.row}>
    {range(CARDS).map((place) => (
      <CharacterCardSkeleton key={`home-${section}-chat-skeleton-${place}`} {...size} />
    ))}
  </View>
);

const HomeHorizontalListSectionSkeletonStyles = StyleSheet.create({
  header: {
    height: HOME_SECTION_HEADER_HEIGHT,
    justifyContent: "center",
    paddingHorizontal: PADDING_HORIZONTAL,
    marginBottom: 8,
  },
});

/** Stands in for a home section whose cards scroll sideways. */
const HomeHorizontalListSectionSkeleton = (props: StoryImageSize & { section: string }) => (
  <View>
    <View style={HomeHorizontalListSectionSkeletonStyles.header}>
      <Bone width={150} height={20} radius={5} />
    </View>
    <HomeHorizontalSkeleton {...props} />
  </View>
);

/** `name` is the genre's. */
type HomeBFFSectionsSkeletonProps = StoryImageSize & { name: string };

const HomeBFFSectionsSkeletonStyles = StyleSheet.create({
  page: { flex: 1 },
  banner: { marginTop: 12, marginBottom: 24 },
});

/** Stands in for a home page that begins with a banner. */
export function HomeBFFSectionsSkeleton({ name, ...size }: HomeBFFSectionsSkeletonProps) {
  const { width } = useWindowFrame();
  return (
    <View style={HomeBFFSectionsSkeletonStyles.page}>
      <View style={HomeBFFSectionsSkeletonStyles.banner}>
        <Bone width={width} height={width} />
      </View>
      <HomeHorizontalListSectionSkeleton section={`${name}-first`} {...size} />
      <EmptyBlock height={12} />
      <HomeHorizontalListSectionSkeleton section={`${name}-second`} {...size} />
    </View>
  );
}

const CHIPS = [50, 76, 76, 104, 76];

const GenreHomeSkeletonStyles = StyleSheet.create({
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
      <View aria-hidden style={GenreHomeSkeletonStyles.chips}>
        {CHIPS.map((width, index) => (
          <Bone key={index} width={width} height={36} radius={18} />
        ))}
      </View>
      <HomeBFFSectionsSkeleton name="first" {...cards} />
    </>
  );
}

type HomeVerticalListSkeletonProps = StoryImageSize & { columnCount: number; isRanking?: boolean };

const HomeVerticalListSkeletonStyles = StyleSheet.create({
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
export const HomeVerticalListSkeleton = ({
  imageWidth,
  imageHeight,
  columnCount,
}: HomeVerticalListSkeletonProps) => (
  <View style={HomeVerticalListSkeletonStyles.list}>
    <View style={HomeVerticalListSkeletonStyles.header}>
      <Bone width={150} height={20} radius={5} />
      <Bone width={50} height={20} radius={5} />
    </View>
    <VerticalCardListSkeleton imageWidth={imageWidth} imageHeight={imageHeight} columnCount={columnCount} />
  </View>
);
