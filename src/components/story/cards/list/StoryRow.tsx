/*
 * Draws one row of a grid from the stories that belong to it, passing the shared card props on to
 * each card. When there are fewer stories than columns, blocks as wide as a cover fill the
 * remaining places.
 */
import { range } from "es-toolkit/math/range";
import { StyleSheet, View } from "react-native";
import { EmptyBlock } from "@/components/home/EmptyBlock";
import { SEPARATOR_WIDTH } from "@/components/home/layout";
import type { CharacterCardProps } from "@/components/story/cards/CharacterCard";
import type { Story } from "@/features/content/records";
import { ListedCard } from "./ListedCard";

type Props = Omit<CharacterCardProps, "character" | "index" | "ref"> & {
  stories: Story[];
  /**
   * Counts from 0, as the index in the whole list is built on it: with 3 columns, the second card
   * of row 2 gets 2 * 3 + 1 = 7.
   */
  rowIndex: number;
  /**
   * Also sets the number of fillers: 2 stories in 3 columns leave one, with a height of 0.
   */
  columnCount: number;
};

const styles = StyleSheet.create({ row: { flexDirection: "row", gap: SEPARATOR_WIDTH } });

/** One line of a grid. A short one keeps its cards in their columns. */
export function StoryRow({ stories, rowIndex, columnCount, ...card }: Props) {
  if (stories.length === 0) return null;
  const lastId = stories.at(-1)?._id ?? `row-${rowIndex}`;
  return (
    <View style={styles.row}>
      {stories.map((story, column) => (
        <ListedCard
          key={story._id}
          {...card}
          character={story}
          index={rowIndex * columnCount + column}
          isVertical
        />
      ))}
      {range(columnCount - stories.length).map((place) => (
        <EmptyBlock key={`${lastId}-empty-${place}`} width={card.imageWidth} height={0} />
      ))}
    </View>
  );
}
