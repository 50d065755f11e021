/*
 * Holds the options selected in a ranking's filters, draws them, and reports their impressions.
 * `useRankingFilters` restores the selection and derives the list's URL from it; the header shows
 * it and sends choices back through `onChangeFilter`. `useFilterImpressions` follows focus and
 * scrolling, and its ref of ids goes to the header for the click events. These parts share the key
 * order of `selectedFilters`, by which ids and filters are matched.
 */
import CircleHelp from "lucide-react-native/icons/circle-question-mark";
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { useChoiceSheet } from "@/components/common/sheets/useChoiceSheet";
import { useSheetBackground } from "@/components/common/sheets/useSheetBackground";
import { SortSelector } from "@/components/home/SortSelector";
import { useRankFilterEvents } from "@/components/home/sections/usePeriodFilter";
import { getDefaultOption, getResourceUrl } from "@/features/home/homePage";
import type { RankingFilterOption } from "@/features/home/records";
import { useHomeFilterStore } from "@/features/home/useHomeFilterStore";
import { Analytics } from "@/services/analytics/Analytics";
import { useViewImpressionTracking } from "@/services/analytics/impressions";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import type { GridContext } from "./useSectionsAbove";

/**
 * The selected option by filter key.
 */
type SelectedFilters = Record<string, RankingFilterOption>;

/** Prefers the saved option, then the default, then the first. */
function getInitialFilters({ section, homeType, genrePageId }: GridContext): SelectedFilters {
  const { getSavedRankingFilter } = useHomeFilterStore.getState();
  // `flatMap` lets a filter yield one entry or none, and keeps the order of `property`.
  const chosen = Object.entries(section.resource?.property ?? {}).flatMap(([filterKey, options]) => {
    // The store is read only for a filter that has at least one option marked for saving.
    const savedKey = options.some(({ shouldSaveLocally }) => shouldSaveLocally)
      ? getSavedRankingFilter(homeType, genrePageId, section._id, filterKey)
      : undefined;
    // A saved key that no option has any more finds nothing, so the default applies.
    const option = options.find(({ key }) => key === savedKey) ?? getDefaultOption(options);
    // A filter for which no option is found is left out, so it gets no selector. The inner pair
    // survives because `flatMap` flattens a single level.
    return option ? [[filterKey, option] as const] : [];
  });
  return Object.fromEntries(chosen);
}

/** Selected option of each ranking filter, and the URL of the filtered list. */
export function useRankingFilters(context: GridContext) {
  const { section, homeType, genrePageId } = context;
  // Restored on the first render only; a later change of `context` doesn't read the store again.
  const [selectedFilters, setSelectedFilters] = useState(() => getInitialFilters(context));
  return {
    selectedFilters,
    resourceUrl: getResourceUrl(section.resource, Object.values(selectedFilters)),
    property: section.resource?.property ?? {},
    onChangeFilter(filterKey: string, option: RankingFilterOption) {
      // Overwriting an existing key keeps its place in the object, so the filters don't swap
      // positions or impression ids. The updater form builds on the latest state.
      setSelectedFilters((filters) => ({ ...filters, [filterKey]: option }));
      // An option without the mark changes only the state and leaves the stored key as it was.
      if (option.shouldSaveLocally) {
        useHomeFilterStore
          .getState()
          .saveRankingFilter(homeType, genrePageId, section._id, filterKey, option.key);
      }
    },
  };
}

type Props = {
  contentCategory: "story" | "character";
  selectedFilters: SelectedFilters;
  property: Record<string, RankingFilterOption[]>;
  /** Impression ids in the order of the filters. */
  filterImpressionIdsRef: RefObject<string[]>;
  onChangeFilter: (filterKey: string, option: RankingFilterOption) => void;
  onPressRankingInfo?: () => void;
};

export function HomeRankingTabViewHeader({
  contentCategory,
  selectedFilters,
  property,
  filterImpressionIdsRef,
  onChangeFilter,
  onPressRankingInfo,
}: Props) {
  const showChoices = useChoiceSheet();
  const { logOpened, logChosen, logClosed } = useRankFilterEvents();

  // `index` is the filter's place in `selectedFilters`, not that of an option.
  function open(filterKey: string, index: number) {
    const options = property[filterKey];
    const selected = selectedFilters[filterKey];
    // Both the options and a selection are needed; otherwise nothing is logged or shown.
    if (!options || !selected) return;
    // Fixed at opening, so the events of one sheet describe the same filter even if the selection
    // changes.
    const filter = {
      contentsType: contentCategory,
      featureName: "랭킹",
      filterKey,
      currentName: selected.name,
      optionNames: options.map(({ name }) => name),
      impId: filterImpressionIdsRef.current[index],
    };
    // Comes before any choice, because it starts the tracker that supplies the option ids.
    logOpened(filter);
    showChoices({
      choices: options,
      current: selected,
      // This `index` hides the outer one: it is the option's place in the sheet.
      onChoose(option, index) {
        logChosen(filter, index);
        onChangeFilter(filterKey, option);
      },
      onHide: logClosed,
    });
  }

  return (
    <HStack alignItems="center" justifyContent="space-between" ph={PADDING_HORIZONTAL} pv={12}>
      <HStack gap={16}>
        {Object.entries(selectedFilters).map(([filterKey, { name }], index) => (
          <SortSelector key={filterKey} label={name} onPress={() => open(filterKey, index)} />
        ))}
      </HStack>
      {onPressRankingInfo ? (
        <ThemedIcon.Pressable
          role="button"
          accessibilityLabel="랭킹 업데이트 시간"
          hitSlop={10}
          onPress={onPressRankingInfo}
          width={20}
          color="lineGray3"
        >
          <CircleHelp />
        </ThemedIcon.Pressable>
      ) : null}
    </HStack>
  );
}

/** The filters are out of view beyond this offset. */
const FILTERS_HEIGHT = 46;

/**
 * Logs one event per id. With ids a and b and filters "period" and "gender", a goes to "period"
 * and b to "gender".
 */
function logRankingFilterImpression(
  contentsType: "story" | "character",
  selectedFilters: SelectedFilters,
  impIds: string[],
) {
  for (const [index, impId] of impIds.entries()) {
    const [filterKey, option] = Object.entries(selectedFilters)[index] ?? [];
    Analytics.logEvent("imp_rank_filter", {
      contents_type: contentsType,
      current_filter: option?.name,
      feature_name: "랭킹",
      filter_key: filterKey,
      filter_option: null,
      filter_type: "rank",
      filter_ui_type: "dropdown",
      imp_id: impId,
      is_for_funnel: false,
    });
  }
}

/** Logs impressions of the ranking filters after one second in view. */
export function useFilterImpressions(contentsType: "story" | "character", selectedFilters: SelectedFilters) {
  const isFocused = useIsScreenFocused();
  // A ref, so scrolling causes no render and the offset outlives a loss of focus.
  const offset = useRef(0);
  // Two ids are requested, for the first two filters.
  const { impIdsRef, startTracking, stopTracking, reset } = useViewImpressionTracking({
    numOfReturnedImpressionId: 2,
  });
  // Reads the current selection while staying out of the effect's dependencies, so choosing an
  // option doesn't by itself restart the tracking.
  const track = useEffectEvent(() =>
    startTracking((impIds) => logRankingFilterImpression(contentsType, selectedFilters, impIds)),
  );
  useEffect(() => {
    if (!isFocused) return;
    // On return to a page left scrolled at 100, the filters are out of view and tracking waits for
    // a scroll back.
    if (offset.current < FILTERS_HEIGHT) track();
    // Leaving the screen resets the tracker, so the next focus starts afresh.
    return reset;
  }, [isFocused, reset]);

  return {
    filterImpressionIdsRef: impIdsRef,
    trackScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      // Stored before the focus check, so the effect finds the right offset when focus returns.
      offset.current = nativeEvent.contentOffset.y;
      if (!isFocused) return;
      // At 45 the filters still count as in view; at exactly 46 tracking stops.
      if (offset.current >= FILTERS_HEIGHT) stopTracking();
      else startTracking((impIds) => logRankingFilterImpression(contentsType, selectedFilters, impIds));
    },
  };
}

const TIMES = ["일간 : 매일 밤 12시", "주간 : 매주 금요일 밤 12시", "월간 : 매월 말일 밤 12시"];
const RANKING_UPDATE_TEXT = "실시간 : 매일 밤 12시마다 3시간 간격으로 갱신";

/**
 * The live ranking line is appended last, and only on request. The texts double as keys, so they
 * must differ from one another.
 */
export function RankingUpdateInfoBottomSheet({ showLiveRankingText = false }) {
  useSheetBackground("popover");
  return (
    <VStack bgColor="popover" pt={40} ph={20} pb={30} gap={12}>
      <Typo size="lg" weight="semibold" role="heading">
        인기랭킹 업데이트 시간
      </Typo>
      <VStack gap={3}>
        {[...TIMES, ...(showLiveRankingText ? [RANKING_UPDATE_TEXT] : [])].map((text) => (
          <Typo key={text} size="md" weight="medium">{`• ${text}`}</Typo>
        ))}
      </VStack>
    </VStack>
  );
}
