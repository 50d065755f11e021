/*
 * Draws rows of card placeholders with the column count and cover size the caller passes in. It
 * measures nothing itself, so both must match the real grid, or the cards will shift when they
 * replace it.
 */
import { range } from "es-toolkit/math/range";
import { StyleSheet, View } from "react-native";
import {
  HOME_VERTICAL_SEPARATOR_HEIGHT,
  PADDING_HORIZONTAL,
  SEPARATOR_WIDTH,
} from "@/components/common/layouts/measures";
import type { StoryImageSize } from "@/components/story/getStoryImageSize";
import { CharacterCardSkeleton } from "./CharacterCardSkeleton";

type Props = StoryImageSize & { columnCount: number; pt?: number };

/**
 * Fixed, whatever the height of the window.
 */
const ROWS = 5;

/**
 * Rows stand apart by the list's gap of 20 plus the bottom padding of the row above.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: PADDING_HORIZONTAL, gap: 20 },
  row: {
    flexDirection: "row",
    justifyContent: "center",
    gap: SEPARATOR_WIDTH,
    paddingBottom: HOME_VERTICAL_SEPARATOR_HEIGHT,
  },
});

/** Stands in for a grid of cards. */
export const VerticalCardListSkeleton = ({ columnCount, pt = 0, ...size }: Props) => (
  <View style={[styles.list, { paddingTop: pt }]}>
    {range(ROWS).map((row) => (
      <View key={row} style={styles.row}>
        {range(columnCount).map((column) => (
          <CharacterCardSkeleton key={column} {...size} />
        ))}
      </View>
    ))}
  </View>
);
