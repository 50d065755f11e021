/*
 * Shows a sortable story list for one curated section. The filter query supplies the sort options
 * and the default, with a built-in set when it yields none; the list component holds the chosen
 * sort, which feeds the story query. Stories wait until the filter query has stopped loading, so
 * the first request already uses the settled default. A pick in the sheet is logged, then stored,
 * and the new sort changes the story query.
 */
import { useQuery } from "@tanstack/react-query";
import { useEffect, useState } from "react";
import { View } from "react-native";
import { SelectSheet } from "@/components/common/design/SelectSheet";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { type SortOption, SortView } from "@/components/common/lists/SortView";
import { CurationLayout } from "@/components/home/CurationLayout";
import { useStoryList, VerticalCardList } from "@/components/story/cards/VerticalCardList";
import { usePressCharacterInfo } from "@/features/cards/storyCards";
import { getOriginalFilter } from "@/features/content/api";
import { homeInfiniteQueries } from "@/features/content/homeQueries";
import { useGuestQueryTarget } from "@/features/home/targetPreference";
import { Analytics } from "@/services/analytics/Analytics";

/** Used until the server sends its sort options. */
export const TAVIO_ORIGINAL_SORT_FALLBACK: SortOption[] = [
  { name: "최신순", value: "createdAt.desc" },
  { name: "좋아요 많은 순", value: "likeCount.desc" },
  { name: "대화 많은 순", value: "totalMessageCount.desc" },
];

function useOriginalFilter() {
  const { data, isLoading } = useQuery({ queryKey: ["getOriginalFilter"], queryFn: getOriginalFilter });
  const filters = data?.filters ?? [];
  // Prefers the option flagged as default and otherwise takes the first. With no data or an empty
  // list it is undefined, which switches both the options and the default sort to the built-in
  // values.
  const first = filters.find(({ isDefault }) => isDefault) ?? filters[0];
  // Each filter's sort string becomes the option's value. The fallback is returned during loading
  // too, so callers need isLoading to tell a provisional set from a settled one.
  return {
    sortTypes: first
      ? filters.map(({ name, sort }) => ({ name, value: sort }))
      : TAVIO_ORIGINAL_SORT_FALLBACK,
    defaultSort: first?.sort ?? "createdAt.desc",
    isLoading,
  };
}

/**
 * Adds the guest target to the query and lets the caller hold the request back. The enabled flag
 * comes after the spread, so it wins over one in the query options.
 */
function useInfiniteTavioOriginalStories({ sort, enabled }: { sort: string; enabled: boolean }) {
  const target = useGuestQueryTarget();
  return useStoryList({
    ...homeInfiniteQueries.getTavioOriginalStories({ isOriginal: true, sort, target }),
    enabled,
  });
}

/** Genre name of this list in events. */
const TAVIO_ORIGINAL_FILTER_NAME = "추천";

type Choice = { option: SortOption; options: SortOption[] };

/**
 * The index is the zero-based place of the option among those given: with the fallback options,
 * likeCount.desc gives 1. An option outside the list would give -1, which choose rules out by
 * taking the option from the same list.
 */
const buildTavioOriginalSortClickEventProperties = ({ option, options }: Choice) => ({
  feature_name: "character",
  filter_index: options.findIndex(({ value }) => value === option.value),
  filter_name: TAVIO_ORIGINAL_FILTER_NAME,
  order: option.value,
  service_detail: "home",
  set_type: "tavio_original",
});

type Props = { title: string; sortTypes: SortOption[]; defaultSort: string; isFilterLoading: boolean };

function TavioOriginalStoryList({ title, sortTypes, defaultSort, isFilterLoading }: Props) {
  const { width } = useWindowFrame();
  // The initialiser runs only on mount, so new props do not move the choice by themselves; the key
  // given by the screen remounts the list for that. The first option steps in when none matches
  // the default.
  const [sort, setSort] = useState(
    () => sortTypes.find(({ value }) => value === defaultSort) ?? sortTypes[0],
  );
  const [isOpen, setIsOpen] = useState(false);
  const list = useInfiniteTavioOriginalStories({
    sort: sort?.value ?? defaultSort,
    enabled: !isFilterLoading,
  });
  const { onPressCard, onPressCreator } = usePressCharacterInfo({
    featureName: "character",
    filterName: TAVIO_ORIGINAL_FILTER_NAME,
    serviceDetail: "home",
  });

  function choose(value: string) {
    // Only the value is taken from the sheet, so the full option is looked up again. A value
    // without a match is neither logged nor selected.
    const option = sortTypes.find((each) => each.value === value);
    if (!option) return;
    Analytics.logEvent(
      "click_character_home_sort",
      buildTavioOriginalSortClickEventProperties({ option, options: sortTypes }),
    );
    setSort(option);
  }

  return (
    <>
      <VerticalCardList
        {...list}
        isLoading={isFilterLoading || list.isLoading}
        ListHeaderComponent={
          isFilterLoading ? undefined : (
            <View style={{ width, alignSelf: "center" }}>
              <SortView
                title={title}
                currentSort={sort}
                onPressSelectSort={() => setIsOpen(true)}
                ph={PADDING_HORIZONTAL}
                pv={16}
              />
            </View>
          )
        }
        title={title}
        setType="tavio_original"
        currentFilter={sort && [sort.name]}
        filterName={TAVIO_ORIGINAL_FILTER_NAME}
        featureName="character"
        serviceDetail="home"
        onPressCard={onPressCard}
        onPressCreator={onPressCreator}
      />
      <SelectSheet.Root
        isOpen={isOpen}
        onOpenChange={setIsOpen}
        currentOption={sort && { label: sort.name, value: sort.value }}
        onChange={({ value }) => choose(value)}
      >
        <SelectSheet.Content enableDynamicSizing>
          {sortTypes.map(({ name, value }) => (
            <SelectSheet.Item key={value} value={value} label={name}>
              <SelectSheet.ItemText>{name}</SelectSheet.ItemText>
              <SelectSheet.ItemIndicator />
            </SelectSheet.Item>
          ))}
        </SelectSheet.Content>
      </SelectSheet.Root>
    </>
  );
}

const TITLE = "압도적인 재미! 타비오 오리지널";

export default function TavioOriginalDetailScreen() {
  // The list's key joins the default and the option values, for the fallback
  // createdAt.desc:createdAt.desc|likeCount.desc|totalMessageCount.desc. A change in names alone
  // leaves it the same and keeps the user's choice.
  const { sortTypes, defaultSort, isLoading } = useOriginalFilter();
  // The empty dependency list ties the event to mounting the screen, so neither re-renders nor the
  // list's remounts through its key log another view.
  useEffect(() => {
    Analytics.logEvent("view_tavio_original_list_page", {
      feature_name: "tavio_original",
      is_for_funnel: false,
      service_detail: "tavio_original",
    });
  }, []);
  return (
    <CurationLayout title={TITLE}>
      <TavioOriginalStoryList
        // Reset the selected sort when the options change.
        key={`${defaultSort}:${sortTypes.map(({ value }) => value).join("|")}`}
        title={TITLE}
        sortTypes={sortTypes}
        defaultSort={defaultSort}
        isFilterLoading={isLoading}
      />
    </CurationLayout>
  );
}
