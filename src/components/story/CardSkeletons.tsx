/*
 * Draws placeholders laid out like story cards. A card stacks one block for the cover and three
 * for lines of text, and the grid repeats that card by rows and columns. The image size given to
 * the grid reaches each card unchanged.
 */
import { range } from "es-toolkit/math/range";
import { type DimensionValue, StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import {
  HOME_VERTICAL_SEPARATOR_HEIGHT,
  PADDING_HORIZONTAL,
  SEPARATOR_WIDTH,
} from "@/components/common/layouts/measures";
import type { StoryImageSize } from "./storyLayout";

type BoneProps = { width: DimensionValue; height: number; radius?: number };

/** Placeholder block. */
export const Bone = ({ width, height, radius }: BoneProps) => (
  <View style={{ width, height, borderRadius: radius, backgroundColor: useColors().colors.accent }} />
);

/**
 * Same gaps and indent as the card and text styles of `CharacterCard`; change them together.
 */
const cardSkeletonStyles = StyleSheet.create({
  card: { gap: 8 },
  texts: { gap: 4, paddingLeft: 2 },
});

/**
 * The text blocks are fractions of the cover's width: a width of 160 gives 128, 96 and 80.
 * `aria-hidden` keeps the placeholder from screen readers.
 */
export const CharacterCardSkeleton = ({ imageWidth, imageHeight }: StoryImageSize) => (
  <View aria-hidden style={[cardSkeletonStyles.card, { width: imageWidth }]}>
    <Bone width={imageWidth} height={imageHeight} radius={12} />
    <View style={cardSkeletonStyles.texts}>
      <Bone width={imageWidth * 0.8} height={18} radius={4} />
      <Bone width={imageWidth * 0.6} height={18} radius={4} />
      <Bone width={imageWidth * 0.5} height={14} radius={4} />
    </View>
  </View>
);

type VerticalCardListSkeletonProps = StoryImageSize & { columnCount: number; pt?: number };

const ROW_COUNT = 5;

/**
 * Two rows are separated by the bottom padding of the upper one plus the list's gap of 20.
 */
const gridSkeletonStyles = StyleSheet.create({
  list: { paddingHorizontal: PADDING_HORIZONTAL, gap: 20 },
  row: {
    flexDirection: "row",
    justifyContent: "center",
    gap: SEPARATOR_WIDTH,
    paddingBottom: HOME_VERTICAL_SEPARATOR_HEIGHT,
  },
});

/**
 * `size` collects the remaining props, the image's width and height. With 3 columns, 5 × 3 = 15
 * cards are drawn.
 */
export const VerticalCardListSkeleton = ({ columnCount, pt = 0, ...size }: VerticalCardListSkeletonProps) => (
  <View style={[gridSkeletonStyles.list, { paddingTop: pt }]}>
    {range(ROW_COUNT).map((row) => (
      <View key={row} style={gridSkeletonStyles.row}>
        {range(columnCount).map((column) => (
          <CharacterCardSkeleton key={column} {...size} />
        ))}
      </View>
    ))}
  </View>
);
