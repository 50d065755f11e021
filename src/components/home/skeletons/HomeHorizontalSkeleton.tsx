/*
 * Lays out a fixed row of placeholder cards, each of the size given by the caller.
 */
import { range } from "es-toolkit/math/range";
import { StyleSheet, View } from "react-native";
import { PADDING_HORIZONTAL, SEPARATOR_WIDTH } from "@/components/common/layouts/measures";
import type { StoryImageSize } from "@/components/story/getStoryImageSize";
import { CharacterCardSkeleton } from "@/components/story/skeletons/CharacterCardSkeleton";

type Props = StoryImageSize & { section: string };

/**
 * `range` turns this into places 0 to 9, which end the keys, as in
 * "home-first-first-chat-skeleton-0". Cards beyond the edge are clipped by the row, which doesn't
 * scroll.
 */
const CARDS = 10;

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    gap: SEPARATOR_WIDTH,
    paddingHorizontal: PADDING_HORIZONTAL,
    overflow: "hidden",
  },
});

/** Stands in for the cards of a row. */
export const HomeHorizontalSkeleton = ({ section, ...size }: Props) => (
  <View style={styles.row}>
    {range(CARDS).map((place) => (
      <CharacterCardSkeleton key={`home-${section}-chat-skeleton-${place}`} {...size} />
    ))}
  </View>
);
