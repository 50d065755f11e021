/*
 * Joins the sorted story list, its sort selector and the press handlers into one vertical card
 * list. The current sort name appears both as the selector's label and as the list's only filter
 * entry, so the two cannot differ.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { SortSelector } from "@/components/home/SortSelector";
import { usePartyChatCharacters } from "@/components/partyChat/stories/usePartyChatCharacters";
import { VerticalCardList } from "@/components/story/cards/VerticalCardList";
import type { PartyChatCharacterSortType } from "@/features/partyChat/records";
import { usePressCharacterInfo } from "@/features/storyDetail/usePressCharacterInfo";

type Props = {
  initialSelectedSortType: PartyChatCharacterSortType;
  title: string;
  screenName: string;
  serviceDetail: string;
  featureName: string;
};

const SET_TYPE = "party_chat";

export function PartyChatVerticalQueryList({
  initialSelectedSortType,
  title,
  screenName,
  serviceDetail,
  featureName,
}: Props) {
  // Taking isInitialized out here keeps it from being passed to VerticalCardList with the rest.
  // The given sort type is only the starting choice; currentSort is what the header shows
  // afterwards.
  const { currentSort, onPressSelectSort, isInitialized, ...list } = usePartyChatCharacters({
    initialSelectedSortType,
    screenName,
  });
  const { onPressCard, onPressCreator } = usePressCharacterInfo({
    featureName,
    serviceDetail,
    setType: SET_TYPE,
  });
  return (
    <VerticalCardList
      {...list}
      title={title}
      setType={SET_TYPE}
      currentFilter={[currentSort.name]}
      featureName={featureName}
      serviceDetail={serviceDetail}
      ListHeaderComponent={
        <HStack alignItems="center" justifyContent="flex-end" height={28} mb={20}>
          <SortSelector label={currentSort.name} onPress={onPressSelectSort} />
        </HStack>
      }
      onPressCard={onPressCard}
      onPressCreator={onPressCreator}
    />
  );
}
