import ChevronDown from "lucide-react-native/icons/chevron-down";
import Plus from "lucide-react-native/icons/plus";
import { useEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { Chip } from "@/components/common/design/Chip";
import { IconButton } from "@/components/common/design/IconButton";
import { NavigationHeader } from "@/components/common/design/NavigationHeader";
import { ThemedIcon } from "@/components/common/design/ThemedIcon";
import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { useChoiceSheet } from "@/components/common/sheets/useChoiceSheet";
import { useTavioOriginalInfoBottomSheet } from "@/components/myContent/useTavioOriginal";
import type { ContentVisibility } from "@/features/content/records";
import { type ContentFilter, TYPE_FILTERS, VISIBILITY_FILTERS } from "@/features/myContent/filters";
import { useGateAction } from "@/features/session/useGateAction";
import type { ContentCategory } from "@/lib/contentCategory";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { DraftContentList } from "./DraftContentList";
import { MyContentList } from "./MyContentList";

type Props = {
  showDrafts: boolean;
  typeFilter: ContentFilter<ContentCategory>;
  visibilityFilter: ContentFilter<ContentVisibility>;
  onPressDraftFilter: () => void;
  onPressVisibility: () => void;
  onPressTypeFilter: (filter: ContentFilter<ContentCategory>, showDrafts: boolean) => void;
};

const ICON_SIZE = 16;

const myContentFiltersStyles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0 },
  chips: { gap: 8, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 12 },
});

const getVariant = (isChosen: boolean) => (isChosen ? "primary" : "outline");

/** Narrows the list of works, or turns to the drafts. */
function MyContentFilters({
  showDrafts,
  typeFilter,
  visibilityFilter,
  onPressDraftFilter,
  onPressVisibility,
  onPressTypeFilter,
}: Props) {
  const row = useRef<ScrollView>(null);
  const isNarrowed = visibilityFilter.value !== undefined && !showDrafts;
  // The last chip may stand half outside.
  useEffect(() => {
    if (showDrafts) row.current?.scrollToEnd({ animated: true });
  }, [showDrafts]);
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      bounces={false}
      style={myContentFiltersStyles.row}
      contentContainerStyle={myContentFiltersStyles.chips}
    >
      {TYPE_FILTERS.map((filter) => {
        const isChosen = !showDrafts && filter.value === typeFilter.value;
        return (
          <Chip
            key={filter.name}
            label={filter.name}
            variant={getVariant(isChosen)}
            aria-pressed={isChosen}
            onPress={() => onPressTypeFilter(filter, false)}
          />
        );
      })}
      <Chip
        label={isNarrowed ? visibilityFilter.name : "공개 여부"}
        variant={getVariant(isNarrowed)}
        rightElement={
          <ThemedIcon icon={ChevronDown} size={ICON_SIZE} color={isNarrowed ? "card" : "lineGray2"} />
        }
        onPress={onPressVisibility}
      />
      <Chip
        label="미등록"
        variant={getVariant(showDrafts)}
        aria-pressed={showDrafts}
        onPress={onPressDraftFilter}
      />
    </ScrollView>
  );
}

const myContentFloatingActionButtonStyles = StyleSheet.create({
  button: { position: "absolute", right: 20, bottom: 12 },
});

const MyContentFloatingActionButton = ({ onPress }: { onPress: () => void }) => (
  <IconButton
    icon={Plus}
    size="large"
    variant="brand"
    accessibilityLabel="작품 만들기"
    onPress={onPress}
    style={myContentFloatingActionButtonStyles.button}
  />
);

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
