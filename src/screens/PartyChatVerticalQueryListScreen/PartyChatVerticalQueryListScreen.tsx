/*
 * Lists stories for party chats under a sort selector and logs one view event for each mount. The
 * route supplies the title and the first sort; usePartyChatCharacters turns the sort into list
 * data, and usePressCharacterInfo supplies the handlers for cards and creators. The same feature
 * and service names go to the view event, the list and the press handlers, which keeps their
 * analytics comparable.
 */
import { useEffect } from "react";
import { HStack } from "@/components/common/design/stacks/HStack";
import { CurationLayout } from "@/components/home/CurationLayout";
import { SortSelector } from "@/components/home/SortSelector";
import { usePartyChatCharacters } from "@/components/partyChat/usePartyChatCharacters";
import { VerticalCardList } from "@/components/story/cards/VerticalCardList";
import { usePressCharacterInfo } from "@/features/cards/storyCards";
import type { PartyChatCharacterSortType } from "@/features/partyChat/records";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootRoute } from "@/services/navigation/useRootRoute";

type Props = {
  initialSelectedSortType: PartyChatCharacterSortType;
  title: string;
  screenName: string;
  serviceDetail: string;
  featureName: string;
};

/**
 * Shared by the press handlers and the list, so both report the same set.
 */
const SET_TYPE = "party_chat";

function PartyChatVerticalQueryList({
  initialSelectedSortType,
  title,
  screenName,
  serviceDetail,
  featureName,
}: Props) {
  // The sort fields are used for the header and isInitialized is dropped; what remains in list is
  // spread onto VerticalCardList, so a field added to the hook's result reaches that component
  // too.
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

const EVENT_PROPERTIES = { feature_name: "party_chat", service_detail: "party_chat_list" };

/** Stories that can be played in parties. */
export default function PartyChatVerticalQueryListScreen() {
  // The params are spread before the explicit props below, so a route parameter cannot replace
  // screenName, serviceDetail or featureName.
  const { name, params } = useRootRoute<"PartyChatVerticalQueryListScreen">();
  useEffect(() => Analytics.logEvent("view_partychat_character_list", EVENT_PROPERTIES), []);
  return (
    <CurationLayout title={params.title}>
      <PartyChatVerticalQueryList
        {...params}
        screenName={name}
        serviceDetail={EVENT_PROPERTIES.service_detail}
        featureName={EVENT_PROPERTIES.feature_name}
      />
    </CurationLayout>
  );
}
