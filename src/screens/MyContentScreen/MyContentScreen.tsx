import { useState } from "react";
import { NavigationHeader } from "@/components/common/design/NavigationHeader";
import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { useChoiceSheet } from "@/components/common/sheets/useChoiceSheet";
import { useTavioOriginalInfoBottomSheet } from "@/components/myContent/useTavioOriginal";
import { TYPE_FILTERS, VISIBILITY_FILTERS } from "@/features/myContent/filters";
import { useGateAction } from "@/features/session/useGateAction";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { MyContentFilters } from "./components/MyContentFilters";
import { MyContentFloatingActionButton } from "./components/MyContentFloatingActionButton";
import { MyContentList } from "./components/MyContentList";
import { DraftContentList } from "./drafts/DraftContentList";

const [EVERY_TYPE] = TYPE_FILTERS;
const [EVERY_VISIBILITY] = VISIBILITY_FILTERS;

/** The tab with what its owner has written, and the way to something new. */
export default function MyContentScreen() {
  const navigation = useRootNavigation();
  const showChoices = useChoiceSheet();
  const { gateAction } = useGateAction({
    defaultRedirectUrl: { screen: "BottomTabNavigator", params: { screen: "MyContentScreen" } },
  });
  const [typeFilter, setTypeFilter] = useState(EVERY_TYPE);
  const [visibilityFilter, setVisibilityFilter] = useState(EVERY_VISIBILITY);
  const [showDrafts, setShowDrafts] = useState(false);
  const [hasFloatingButton, setHasFloatingButton] = useState(false);

  useTavioOriginalInfoBottomSheet();

  const create = gateAction(() => {
    Analytics.logEvent("click_my_character_create_btn", {
      feature_name: "my_character",
      service_detail: "my_character",
    });
    navigation.navigate("CharacterBuilderScreen", { config: { type: "new" } });
  });
  const chooseVisibility = () =>
    showChoices({
      choices: VISIBILITY_FILTERS,
      current: visibilityFilter,
      onChoose(choice) {
        setVisibilityFilter(choice);
        setShowDrafts(false);
      },
    });
  function toggleDrafts() {
    setShowDrafts(!showDrafts);
    setTypeFilter(EVERY_TYPE);
    setVisibilityFilter(EVERY_VISIBILITY);
  }

  const list = { handleShowFloatingButton: setHasFloatingButton, onPressCharacterCreateButton: create };
  return (
    <NetworkErrorBoundary>
      <ScreenLayout bottomInset={false}>
        <NavigationHeader variant="title" title="내 작품" />
        <MyContentFilters
          showDrafts={showDrafts}
          typeFilter={typeFilter}
          visibilityFilter={visibilityFilter}
          onPressDraftFilter={toggleDrafts}
          onPressVisibility={chooseVisibility}
          onPressTypeFilter={(filter, isDraft) => {
            setTypeFilter(filter);
            setShowDrafts(isDraft);
          }}
        />
        {showDrafts ? (
          <DraftContentList {...list} />
        ) : (
          <MyContentList
            {...list}
            type={typeFilter?.value}
            visibility={visibilityFilter?.value}
            filterName={typeFilter?.value ?? "all"}
          />
        )}
        {hasFloatingButton && <MyContentFloatingActionButton onPress={create} />}
      </ScreenLayout>
    </NetworkErrorBoundary>
  );
}
