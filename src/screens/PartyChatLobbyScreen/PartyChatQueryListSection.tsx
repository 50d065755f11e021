/*
 * Shows a row of story cards for the party chat lobby, with a heading, a sort selector and a
 * button that leads to the full list. The wrapper calls usePartyChatCharacters once and spreads
 * its result into the section, so the sort, the failure state and the retry come from the same
 * hook result. Until that hook reports isInitialized, a skeleton stands in for the whole section.
 * After that the heading and the button stay, and only the row between them changes between
 * skeleton, failure notice and cards.
 */
import { FlatList, StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { PADDING_HORIZONTAL, SEPARATOR_WIDTH } from "@/components/common/layouts/measures";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { HomeHorizontalSkeleton } from "@/components/home/HomeSkeletons";
import { SortSelector } from "@/components/home/SortSelector";
import { EmptyBlock } from "@/components/home/spacers";
import { PartyBackground } from "@/components/partyChat/PartyInfo";
import { usePartyChatCharacters } from "@/components/partyChat/usePartyChatCharacters";
import { ListedCard, useGifImage } from "@/components/story/cards/ListedCard";
import { useGetStoryImageSize } from "@/components/story/storyLayout";
import { usePressCharacterInfo } from "@/features/cards/storyCards";
import type { Story } from "@/features/content/records";
import type { PartyChatCharacterSortType } from "@/features/partyChat/records";
import { useGateAction } from "@/features/session/useGateAction";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/**
 * The sort comes along only for the press events, since the cards are shown in the order in which
 * they arrive.
 */
type PartyChatQueryListSectionListProps = {
  sectionTitle: string;
  characters: Story[];
  currentSort: PartyChatCharacterSortType;
};

/**
 * Used for both the card presses and the creator presses, so the two report the same set type.
 */
const SET_TYPE = "party_chat";

/**
 * Defined outside the list component so that it keeps one identity. An inline component would be a
 * new type on every render, and React would remount the gaps.
 */
const Separator = () => <EmptyBlock width={SEPARATOR_WIDTH} />;

function PartyChatQueryListSectionList({
  sectionTitle,
  characters,
  currentSort,
}: PartyChatQueryListSectionListProps) {
  const size = useGetStoryImageSize({ horizontalScroll: true });
  const useGif = useGifImage();
  const { onPressCard, onPressCreator } = usePressCharacterInfo({
    featureName: "party_chat",
    serviceDetail: "party_chat_home",
    setType: SET_TYPE,
  });
  // The row goes by its visible title in the press data, so another sectionTitle also changes what
  // is reported as setName. The sort name is wrapped in an array because the filter is given as a
  // list: one sort gives one element.
  const pressCard = (story: Story, index: number) =>
    onPressCard(story, {
      index,
      setName: sectionTitle,
      setType: SET_TYPE,
      setRank: 1,
      currentFilter: [currentSort.name],
    });
  // Keys join title, id and index, so a story that occurs twice still gets two distinct keys. The
  // price is that a card which moves to another index gets a new key and is mounted afresh.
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

type PartyChatQueryListSectionProps = Pick<
  ReturnType<typeof usePartyChatCharacters>,
  "characters" | "currentSort" | "failure" | "isFetching" | "onPressSelectSort" | "retry"
> & { sectionTitle: string };

/**
 * Names the lobby as a screen nested in the tab navigator, and "as const" keeps both screen names
 * as literal types.
 */
const LOBBY_REDIRECT = { screen: "BottomTabNavigator", params: { screen: "PartyChatLobbyScreen" } } as const;

/** First page of the stories that can be played in parties. */
function PartyChatQueryListSection({
  sectionTitle,
  characters,
  currentSort,
  failure,
  isFetching,
  onPressSelectSort,
  retry,
}: PartyChatQueryListSectionProps) {
  const navigation = useRootNavigation();
  // The same hook with the same argument as in the card list, so the skeleton is given the size
  // that the cards will have.
  const size = useGetStoryImageSize({ horizontalScroll: true });
  const { gateAction } = useGateAction({ defaultRedirectUrl: LOBBY_REDIRECT });

  const openAll = gateAction(() => {
    // A press during a fetch does nothing at all: it is neither logged nor does it open the list.
    if (isFetching) return;
    Analytics.logEvent("click_partychat_character_list", {
      feature_name: "party_chat",
      is_for_funnel: false,
      service_detail: "party_chat_home",
    });
    // The full list starts with the sort chosen here and under the same title, so the user goes on
    // from what the row showed.
    navigation.navigate("PartyChatVerticalQueryListScreen", {
      initialSelectedSortType: currentSort,
      title: sectionTitle,
    });
  });
  // The order of the checks matters. A running fetch wins over an earlier failure, so the skeleton
  // replaces the notice while new data is on its way. A failure other than "all" falls through and
  // still shows the characters at hand.
  function renderRow() {
    if (isFetching) return <HomeHorizontalSkeleton section={sectionTitle} {...size} />;
    if (failure === "all") return <ListFailure onRetry={retry} />;
    return (
      <PartyChatQueryListSectionList
        sectionTitle={sectionTitle}
        characters={characters}
        currentSort={currentSort}
      />
    );
  }
  return (
    <VStack>
      <HStack alignItems="center" justifyContent="space-between" ph={20} mb={16}>
        <Typo size="lg" weight="semibold" role="heading">
          {sectionTitle}
        </Typo>
        <SortSelector label={currentSort.name} onPress={onPressSelectSort} />
      </HStack>
      {renderRow()}
      <VStack ph={20} mt={20}>
        <Button fullWidth size="default" variant="secondary" label="전체보기" onPress={openAll} />
      </VStack>
    </VStack>
  );
}

const TITLE = "파티챗 스토리 모아보기";

/**
 * The clipping keeps whatever PartyBackground draws inside the section's own box.
 */
const styles = StyleSheet.create({ section: { paddingTop: 24, paddingBottom: 60, overflow: "hidden" } });

export function PartyChatQueryListSectionWrapper() {
  const size = useGetStoryImageSize({ horizontalScroll: true });
  const stories = usePartyChatCharacters({ screenName: "PartyChatLobbyScreen" });
  return (
    <View style={styles.section}>
      <PartyBackground />
      {stories.isInitialized ? (
        <PartyChatQueryListSection {...stories} sectionTitle={TITLE} />
      ) : (
        <HomeHorizontalSkeleton section={TITLE} {...size} />
      )}
    </View>
  );
}
