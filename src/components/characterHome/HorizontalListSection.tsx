/*
 * Draws a titled row of character cards, or a skeleton while loading, or nothing when there are no
 * characters. Card sizes come from the shared grid layout. Presses and sightings pass through
 * `useCharacterCardImpressions`, which knows the row's title, rank and filters, before they reach
 * the caller's handlers. `CardRow` does the scrolling and calls back for each card to draw.
 */
import { StyleSheet, View } from "react-native";
import { ListedCharacterCard } from "@/components/character/cards/ListedCharacterCard";
import {
  type CharacterCardHandlers,
  useCharacterCardImpressions,
} from "@/components/character/cards/useCharacterCardImpressions";
import { useCharacterGridLayout } from "@/components/character/useCharacterGridLayout";
import { HomeHorizontalSkeleton } from "@/components/home/HomeSkeletons";
import { CardRow } from "@/components/home/sections/HorizontalListSection";
import { Header } from "@/components/home/sections/SectionFrame";
import { useGifImage } from "@/components/story/cards/useGifImage";
import type { Character } from "@/features/content/records";

/**
 * The card handlers are required along with `title`; the rest is optional. An omitted `setRank`
 * counts as 1, and an omitted `isVisible` as false, so a caller has to say when the row is in
 * view.
 */
type Props = CharacterCardHandlers & {
  title: string;
  tags?: string[];
  data?: Character[];
  currentFilter?: string[];
  setType?: string;
  /** The section's number among the page's card sections. */
  setRank?: number;
  isLoading?: boolean;
  /** Whether the section itself is in view. */
  isVisible?: boolean;
  hasMore?: boolean;
  showRanking?: boolean;
  filterName?: string;
  onPressTag?: (name: string) => void;
  onPressMore?: () => void;
};

const styles = StyleSheet.create({ section: { marginTop: 24, gap: 8 } });

/** Characters in a row that scrolls sideways. */
export function HorizontalListSection({
  title,
  tags,
  data,
  currentFilter,
  setType,
  setRank = 1,
  isLoading = false,
  isVisible = false,
  hasMore,
  showRanking,
  filterName,
  onPressCard,
  onPressCreator,
  onPressTag,
  onPressMore,
}: Props) {
  // Hooks stay above the loading and empty returns, because React relies on an unchanged hook
  // order between renders.
  const { imageWidth, imageHeight } = useCharacterGridLayout({ horizontalScroll: true });
  // Read once for the row and handed to its cards as a value; it isn't a hook to call.
  const useGif = useGifImage();
  // Cards must get `pressCard` and `pressCreator` from here, not the props of similar name, or
  // their presses would skip the row's tracking.
  const { noteSeen, pressCard, pressCreator } = useCharacterCardImpressions({
    place: { setName: title, setTag: tags, setType, currentFilter, setRank },
    properties: { feature_name: "single_character", filter_name: filterName },
    onPressCard,
    onPressCreator,
  });

  // Checked before the data, so a row that is loading shows its skeleton even if it already has
  // characters.
  if (isLoading) {
    return <HomeHorizontalSkeleton section={title} imageWidth={imageWidth} imageHeight={imageHeight} />;
  }
  // Covers undefined as well as an empty array, and hides the header too.
  if (!Array.isArray(data) || data.length === 0) return null;
  return (
    <View style={styles.section}>
      <Header title={title} tags={tags} hasMore={hasMore} onPressTag={onPressTag} onPressMore={onPressMore} />
      <CardRow
        title={title}
        works={data}
        isVisible={isVisible}
        renderCard={(character, index) => (
          <ListedCharacterCard
            character={character}
            imageLength={imageWidth}
            index={index}
            showRanking={showRanking}
            useGif={useGif}
            onPressCard={pressCard}
            onPressCreator={pressCreator}
          />
        )}
        onSeen={noteSeen}
      />
    </View>
  );
}
