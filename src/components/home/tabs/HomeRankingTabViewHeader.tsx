/*
 * Draws one selector for each ranking filter and opens a sheet with that filter's options. The
 * selection belongs to the caller: a choice is logged, then handed to `onChangeFilter`, and the
 * new label arrives through `selectedFilters`. The order of the keys in `selectedFilters` matters,
 * as a filter's place there finds its impression id.
 */
import CircleHelp from "lucide-react-native/icons/circle-question-mark";
import type { RefObject } from "react";
import { HStack } from "@/components/common/design/stacks/HStack";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { useChoiceSheet } from "@/components/common/sheets/useChoiceSheet";
import { SortSelector } from "@/components/home/SortSelector";
import { useRankFilterEvents } from "@/components/home/sections/useRankFilterEvents";
import type { RankingFilterOption } from "@/features/home/records";
import type { SelectedFilters } from "./useRankingFilters";

type Props = {
  contentCategory: "story" | "character";
  selectedFilters: SelectedFilters;
  /**
   * Options by filter key, with the same keys as `selectedFilters`.
   */
  property: Record<string, RankingFilterOption[]>;
  /** The impressions of the filters, by their place. */
  filterImpressionIdsRef: RefObject<string[]>;
  onChangeFilter: (filterKey: string, option: RankingFilterOption) => void;
  /**
   * Without it the help icon isn't drawn.
   */
  onPressRankingInfo?: () => void;
};

/** The filters of a ranking, each with its choices. */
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

  function open(filterKey: string, place: number) {
    const options = property[filterKey];
    const selected = selectedFilters[filterKey];
    // A key missing from either record opens no sheet and logs nothing.
    if (!options || !selected) return;
    // Made once per opening and shared by the events below, so the choice is logged against the
    // option that was current when the sheet opened.
    const filter = {
      contentsType: contentCategory,
      featureName: "랭킹",
      filterKey,
      currentName: selected.name,
      optionNames: options.map(({ name }) => name),
      impId: filterImpressionIdsRef.current[place],
    };
    // Starts the option tracker, whose ids `logChosen` reads later.
    logOpened(filter);
    showChoices({
      choices: options,
      current: selected,
      // `index` is a place in `options`, and `optionNames` is mapped from the same array, so the
      // two agree.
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
        {Object.entries(selectedFilters).map(([filterKey, { name }], place) => (
          <SortSelector key={filterKey} label={name} onPress={() => open(filterKey, place)} />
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
