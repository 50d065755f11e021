/*
 * Builds the placeholders shown while home pages load, from small parts up to whole pages. A row
 * of cards gains a header to become a section, two sections under a square banner make a page, and
 * a row of chips above that page stands for a home whose genres are unknown. Pages made of one
 * grid have their own variant. Card sizes come from the caller, except in GenreHomeSkeleton, which
 * measures them itself.
 */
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

/**
 * The section name is used in the React keys; the rest of the props is the card size.
 */
type HomeHorizontalSkeletonProps = StoryImageSize & { section: string };

/**
 * A fixed number that does not depend on the screen; cards that do not fit are cut off by the
 * row's hidden overflow.
 */
const CARD_COUNT = 10;

const rowStyles = StyleSheet.create({
  row: {
    flexDirection: "row",
    gap: SEPARATOR_WIDTH,
    paddingHorizontal: PADDING_HORIZONTAL,
    overflow: "hidden",
  },
});

/**
 * Taking section out of the props leaves just the image size to spread onto each card.
 */
export const HomeHorizontalSkeleton = ({ section, ...size }: HomeHorizontalSkeletonProps) => (
  <View style={rowStyles.row}>
    {range(CARD_COUNT).map((index) => (
      <CharacterCardSkeleton key={`home-${section}-chat-skeleton-${index}`} {...size} />
    ))}
  </View>
);

/**
 * The height comes from the shared measure, so the space kept for the header follows any change to
 * that constant.
 */
const sectionStyles = StyleSheet.create({
  header: {
    height: HOME_SECTION_HEADER_HEIGHT,
    justifyContent: "center",
    paddingHorizontal: PADDING_HORIZONTAL,
    marginBottom: 8,
  },
});

/**
 * Passes its props on whole, so the size and the section name reach the row unchanged.
 */
const HomeHorizontalListSectionSkeleton = (props: StoryImageSize & { section: string }) => (
  <View>
    <View style={sectionStyles.header}>
      <Bone width={150} height={20} radius={5} />
    </View>
    <HomeHorizontalSkeleton {...props} />
  </View>
);

/**
 * The name becomes a prefix: "first" gives the sections "first-first" and "first-second", which
 * keeps their card keys apart.
 */
type SectionsSkeletonProps = StoryImageSize & { name: string };

const pageStyles = StyleSheet.create({
  page: { flex: 1 },
  banner: { marginTop: 12, marginBottom: 24 },
});

/** Skeleton of a page that starts with a hero banner. */
export function HomeBFFSectionsSkeleton({ name, ...size }: SectionsSkeletonProps) {
  // Serves as both width and height of the banner bone, matching the square that HeroBannerSection
  // draws: a frame 390 wide reserves 390 by 390.
  const { width } = useWindowFrame();
  return (
    <View style={pageStyles.page}>
      <View style={pageStyles.banner}>
        <Bone width={width} height={width} />
      </View>
      <HomeHorizontalListSectionSkeleton section={`${name}-first`} {...size} />
      <EmptyBlock height={12} />
      <HomeHorizontalListSectionSkeleton section={`${name}-second`} {...size} />
    </View>
  );
}

/**
 * Uneven widths imitate labels of different length. They add up to 382, and the four gaps of 8
 * make 414 before padding, so a narrower screen cuts off the last chip.
 */
const CHIP_WIDTHS = [50, 76, 76, 104, 76];

/**
 * Height 50 and margins of 8 equal the minHeight, marginTop and marginBottom that GenreHome gives
 * FilterList. Change them together, or the page jumps when the real chips replace these.
 */
const genreHomeStyles = StyleSheet.create({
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

/** Skeleton of a home before its genres are loaded. */
export function GenreHomeSkeleton() {
  // The page below consists of horizontal rows, so the cards are measured for horizontal
  // scrolling.
  const cards = useGetStoryImageSize({ horizontalScroll: true });
  return (
    <>
      <View aria-hidden style={genreHomeStyles.chips}>
        {CHIP_WIDTHS.map((width, index) => (
          <Bone key={index} width={width} height={36} radius={18} />
        ))}
      </View>
      <HomeBFFSectionsSkeleton name="first" {...cards} />
    </>
  );
}

type HomeVerticalListSkeletonProps = StoryImageSize & { columnCount: number; isRanking?: boolean };

/**
 * The header places its two bones at opposite ends of the line, above the grid.
 */
const gridStyles = StyleSheet.create({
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

/** Skeleton of a page that is a single grid. */
export const HomeVerticalListSkeleton = ({
  imageWidth,
  imageHeight,
  columnCount,
}: HomeVerticalListSkeletonProps) => (
  <View style={gridStyles.list}>
    <View style={gridStyles.header}>
      <Bone width={150} height={20} radius={5} />
      <Bone width={50} height={20} radius={5} />
    </View>
    <VerticalCardListSkeleton imageWidth={imageWidth} imageHeight={imageHeight} columnCount={columnCount} />
  </View>
);
