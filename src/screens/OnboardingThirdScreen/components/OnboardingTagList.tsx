/*
 * Lays out genre cards in a wrapping grid, sizing them from the grid's own measured width. The
 * selection belongs to the parent, which passes the ids in and receives each press with the genre
 * and its index.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { getCardSize } from "@/components/onboarding/PictureCard";
import type { Genre } from "@/features/content/records";
import { OnboardingTagItem } from "./OnboardingTagItem";

type Props = { tags: Genre[]; currentTags: string[]; onPressTag: (genre: Genre, index: number) => void };

const COLUMNS = 2;

const styles = StyleSheet.create({ grid: { flexDirection: "row", flexWrap: "wrap", gap: 8 } });

/** The genres as pictures, in two columns. */
export function OnboardingTagList({ tags, currentTags, onPressTag }: Props) {
  // Stays 0 until onLayout reports the real width; the cards are held back until then because
  // their size is computed from it.
  const [width, setWidth] = useState(0);
  const size = getCardSize(width, COLUMNS);
  return (
    <View style={styles.grid} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {width > 0 &&
        tags.map((genre, index) => (
          <OnboardingTagItem
            key={genre._id}
            {...size}
            item={genre}
            index={index}
            isSelected={currentTags.includes(genre._id)}
            onPressItem={onPressTag}
          />
        ))}
    </View>
  );
}
