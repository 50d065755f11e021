/*
 * Holds the filters of the user's works and switches between the published list and the drafts.
 * The filter chips only report presses; the screen owns the state and passes the chosen values
 * down to the list. Whichever list is mounted reports back whether it has rows, and that decides
 * if the floating create button appears. The same gated create action serves the floating button
 * and the lists' empty views.
 */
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

/**
 * The selection lives in the screen, not in the chips. The second argument of onPressTypeFilter
 * says whether drafts are to be shown afterwards; the type chips pass false, so pressing one
 * leaves the drafts.
 */
type Props = {
  showDrafts: boolean;
  typeFilter: ContentFilter<ContentCategory>;
  visibilityFilter: ContentFilter<ContentVisibility>;
  onPressDraftFilter: () => void;
  onPressVisibility: () => void;
  onPressTypeFilter: (filter: ContentFilter<ContentCategory>, showDrafts: boolean) => void;
};

const ICON_SIZE = 16;

const filterStyles = StyleSheet.create({
  scrollRef: { flexGrow: 0, flexShrink: 0 },
  chips: { gap: 8, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 12 },
});

const getVariant = (isSelected: boolean) => (isSelected ? "primary" : "outline");

/** The filters of the list. The last one shows the drafts. */
function MyContentFilters({
  showDrafts,
  typeFilter,
  visibilityFilter,
  onPressDraftFilter,
  onPressVisibility,
  onPressTypeFilter,
}: Props) {
  const scrollRef = useRef<ScrollView>(null);
  // A filter with an undefined value restricts nothing, so its chip keeps the general label 공개 여부.
  // Drafts aren't filtered by visibility, so the chip is unselected there as well.
  const hasVisibilityFilter = visibilityFilter.value !== undefined && !showDrafts;
  // Scroll the selected chip into view.
  useEffect(() => {
    // The drafts chip is last in the row, so scrolling to the end reveals it. Leaving the drafts
    // doesn't move the row.
    if (showDrafts) scrollRef.current?.scrollToEnd({ animated: true });
  }, [showDrafts]);
  return (
    <ScrollView
      ref={scrollRef}
      horizontal
      showsHorizontalScrollIndicator={false}
      bounces={false}
      style={filterStyles.scrollRef}
      contentContainerStyle={filterStyles.chips}
    >
      {TYPE_FILTERS.map((filter) => {
        // Showing drafts resets the type to the first filter, so without the showDrafts check that
        // chip and the drafts chip would both look selected.
        const isSelected = !showDrafts && filter.value === typeFilter.value;
        return (
          <Chip
            key={filter.name}
            label={filter.name}
            variant={getVariant(isSelected)}
            aria-pressed={isSelected}
            onPress={() => onPressTypeFilter(filter, false)}
          />
        );
      })}
      <Chip
        label={hasVisibilityFilter ? visibilityFilter.name : "공개 여부"}
        variant={getVariant(hasVisibilityFilter)}
        rightElement={
          <ThemedIcon
            icon={ChevronDown}
            size={ICON_SIZE}
            color={hasVisibilityFilter ? "card" : "lineGray2"}
          />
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

/**
 * Placed over the list at the bottom right. The drafts list leaves 120 of bottom padding and the
 * works list 72, so the last row can scroll clear of the button.
 */
const buttonStyles = StyleSheet.create({
  button: { position: "absolute", right: 20, bottom: 12 },
});

const MyContentFloatingActionButton = ({ onPress }: { onPress: () => void }) => (
  <IconButton
    icon={Plus}
    size="large"
    variant="brand"
    accessibilityLabel="작품 만들기"
    onPress={onPress}
    style={buttonStyles.button}
  />
);

/**
 * The first entry of each list is the starting choice and the one resets return to, so the order
 * of those lists matters here.
 */
const [ALL_TYPES] = TYPE_FILTERS;
const [ALL_VISIBILITIES] = VISIBILITY_FILTERS;

/** The tab with the user's works and drafts. */
export default function MyContentScreen() {
  const navigation = useRootNavigation();
  const showChoices = useChoiceSheet();
  // Gives the gate this tab as its default redirect target.
  const { gateAction } = useGateAction({
    defaultRedirectUrl: { screen: "BottomTabNavigator", params: { screen: "MyContentScreen" } },
  });
  const [typeFilter, setTypeFilter] = useState(ALL_TYPES);
  const [visibilityFilter, setVisibilityFilter] = useState(ALL_VISIBILITIES);
  // Kept apart from the filters because drafts are another list with other queries, not a filter
  // value of the published one.
  const [showDrafts, setShowDrafts] = useState(false);
  // Starts false, so the button doesn't appear before a list has reported rows.
  const [hasFloatingButton, setHasFloatingButton] = useState(false);

  // Called for its effect alone; nothing it returns is used here.
  useTavioOriginalInfoBottomSheet();

  // The log and the navigation both sit inside the gate, so a press that the gate holds back is
  // not counted as a create click.
  const create = gateAction(() => {
    Analytics.logEvent("click_my_character_create_btn", {
      feature_name: "my_character",
      service_detail: "my_character",
    });
    navigation.navigate("CharacterBuilderScreen", { config: { type: "new" } });
  });
  // Picking a visibility also leaves the drafts, since it applies to published works. The type
  // filter stays as it was.
  const chooseVisibility = () =>
    showChoices({
      choices: VISIBILITY_FILTERS,
      current: visibilityFilter,
      onChoose(choice) {
        setVisibilityFilter(choice);
        setShowDrafts(false);
      },
    });
  // Resets both filters in either direction. With characters and a visibility chosen, the first
  // press shows the drafts, and the second returns to the unfiltered list, not to the earlier
  // selection.
  function toggleDrafts() {
    setShowDrafts(!showDrafts);
    setTypeFilter(ALL_TYPES);
    setVisibilityFilter(ALL_VISIBILITIES);
  }

  // The state setter is passed directly because React keeps its identity, so the effects in the
  // lists run again only when their row state changes. A newly mounted list reports at once, which
  // replaces the value left by the other one.
  const listProps = { handleShowFloatingButton: setHasFloatingButton, onPressCharacterCreateButton: create };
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
            // The visibility filter is left untouched, so type and visibility can be combined.
            setTypeFilter(filter);
            setShowDrafts(isDraft);
          }}
        />
        {showDrafts ? (
          <DraftContentList {...listProps} />
        ) : (
          <MyContentList
            {...listProps}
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
