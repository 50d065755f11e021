/*
 * Renders the stories as a horizontal list of cards. Size and GIF setting are read once for the
 * row and handed to the cards, while presses go to usePressCharacterInfo together with the row's
 * title, the card's index and the current sort.
 */
import { FlatList } from "react-native";
import { PADDING_HORIZONTAL, SEPARATOR_WIDTH } from "@/components/common/layouts/measures";
import { EmptyBlock } from "@/components/home/spacers";
import { ListedCard, useGifImage } from "@/components/story/cards/ListedCard";
import { useGetStoryImageSize } from "@/components/story/storyLayout";
import type { Story } from "@/features/content/records";
import type { PartyChatCharacterSortType } from "@/features/partyChat/records";
import { usePressCharacterInfo } from "@/features/storyDetail/usePressCharacterInfo";

type Props = { sectionTitle: string; characters: Story[]; currentSort: PartyChatCharacterSortType };

const SET_TYPE = "party_chat";

const Separator = () => <EmptyBlock width={SEPARATOR_WIDTH} />;

export function PartyChatQueryListSectionList({ sectionTitle, characters, currentSort }: Props) {
  const size = useGetStoryImageSize({ horizontalScroll: true });
  const useGif = useGifImage();
  const { onPressCard, onPressCreator } = usePressCharacterInfo({
    featureName: "party_chat",
    serviceDetail: "party_chat_home",
    setType: SET_TYPE,
  });
  // The index is zero-based, as FlatList hands it out, so a press on the first card reports 0,
  // while setRank stays 1 for the whole row.
  const pressCard = (story: Story, index: number) =>
    onPressCard(story, {
      index,
      setName: sectionTitle,
      setType: SET_TYPE,
      setRank: 1,
      currentFilter: [currentSort.name],
    });
  // The index in the key keeps duplicates of a story apart, but it also means that a new order
  // remounts the cards that moved.
  return (
    <FlatList
      horizontal
      data={characters}
      keyExtractor={({ _id }, index) => `${sectionTitle}-${_id}-${index}`}
      renderItem={({ item, index }) => (
        <ListedCard
          {...size}
          character={item}
          index={index}
          useGif={useGif}
          onPressCard={pressCard}
          onPressCreator={(story) => onPressCreator(story, SET_TYPE)}
        />
      )}
      ItemSeparatorComponent={Separator}
      contentContainerStyle={{ paddingHorizontal: PADDING_HORIZONTAL }}
      showsHorizontalScrollIndicator={false}
    />
  );
}
