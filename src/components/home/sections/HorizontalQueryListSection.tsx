import { View } from "react-native";
import { Button } from "@/components/common/design/Button";
import {
  CHARACTER_CARD_HORIZONTAL_META_HEIGHT,
  PADDING_HORIZONTAL,
} from "@/components/common/layouts/measures";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { EmptyRankingSection } from "@/components/story/cards/EmptyRankingSection";
import { useGetStoryImageSize } from "@/components/story/useGetStoryImageSize";
import { useGateAction } from "@/features/session/useGateAction";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { HorizontalCardList } from "./HorizontalCardList";
import type { SectionProps } from "./SectionProps";
import { StoryHomeQueryHeader } from "./StoryHomeQueryHeader";
import { useStoryHorizontalHomeQuerySection } from "./useStoryHorizontalHomeQuerySection";

/** A ranking in a row, for a period that the reader chooses. */
export function HorizontalQueryListSection({
  section,
  filterName,
  filterIndex,
  isVisible,
  setRank,
  handlers,
}: Omit<SectionProps, "onSectionLayout">) {
  const { title = "", tags, setType = "", getMore, filters } = section;
  const { imageHeight } = useGetStoryImageSize();
  const navigation = useRootNavigation();
  const { gateAction } = useGateAction();
  const { characters, currentQuery, isLoadingCharacters, hasFailed, retry, onPressSelectSort } =
    useStoryHorizontalHomeQuerySection({ section, filterIndex, filterName, isVisible });

  const openAll = gateAction(() => {
    if (!filters) return;
    navigation.navigate("AdultRankingDetailScreen", {
      filterList: filters,
      defaultFilter: currentQuery,
    });
  });

  return (
    <>
      <StoryHomeQueryHeader title={title} currentQuery={currentQuery} onPressSelectSort={onPressSelectSort} />
      {characters.length || isLoadingCharacters ? (
        <HorizontalCardList
          title={title}
          tags={tags}
          data={characters}
          currentFilter={currentQuery && [currentQuery.name]}
          setType={setType}
          setRank={setRank}
          isLoading={isLoadingCharacters}
          isVisible={isVisible}
          showRanking
          showVerticalRanking
          filterName={filterName}
          onPressCard={handlers.onPressCard}
          onPressCreator={handlers.onPressCreator}
        />
      ) : (
        <View style={{ height: imageHeight + CHARACTER_CARD_HORIZONTAL_META_HEIGHT }}>
          {hasFailed ? <ListFailure onRetry={retry} /> : <EmptyRankingSection />}
        </View>
      )}
      {getMore ? (
        <View style={{ paddingHorizontal: PADDING_HORIZONTAL, paddingTop: 20 }}>
          <Button label="전체보기" variant="secondary" fullWidth onPress={openAll} />
        </View>
      ) : null}
    </>
  );
}
