/*
 * Lays out one row of a card grid and pads it with invisible blocks when it has fewer stories than
 * columns. The props not used here are passed on to each card, while the story, its index, its
 * impression id and the vertical form are set per card. With 3 columns and 2 stories, one filler
 * as wide as a card is added.
 */
import { range } from "es-toolkit/math/range";
import { StyleSheet, View } from "react-native";
import { EmptyBlock } from "@/components/home/EmptyBlock";
import { SEPARATOR_WIDTH } from "@/components/home/layout";
import type { Story } from "@/features/content/records";
import { CharacterCard, type CharacterCardProps } from "../CharacterCard";

type Props = Omit<CharacterCardProps, "character" | "index"> & {
  stories: Story[];
  /**
   * Turns a column into a position in the whole grid: with 3 columns, column 1 of row 2 gets index
   * 2 * 3 + 1 = 7.
   */
  rowIndex: number;
  /**
   * Must be the same for every row of a grid, or the indexes overlap.
   */
  columnCount: number;
  getImpId: (storyId: string) => string | undefined;
};

const styles = StyleSheet.create({ row: { flexDirection: "row", gap: SEPARATOR_WIDTH } });

/** One line of a grid. A short one keeps its cards in their columns. */
export function StoryRow({ stories, rowIndex, columnCount, getImpId, ...card }: Props) {
  if (stories.length === 0) return null;
  const lastId = stories.at(-1)?._id ?? `row-${rowIndex}`;
  return (
    <View style={styles.row}>
      {stories.map((story, column) => (
        <CharacterCard
          key={story._id}
          {...card}
          character={story}
          index={rowIndex * columnCount + column}
          impId={getImpId(story._id)}
          isVertical
        />
      ))}
      {range(columnCount - stories.length).map((place) => (
        <EmptyBlock key={`${lastId}-empty-${place}`} width={card.imageWidth} height={0} />
      ))}
    </View>
  );
}
