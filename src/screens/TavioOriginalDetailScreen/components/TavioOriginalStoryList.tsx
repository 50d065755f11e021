/*
 * Shows the originals as an endless card list, with a sort control in its header and a sheet for
 * changing the order. A choice in the sheet is logged and then stored, and the stored sort feeds
 * the story query on the next render. While the filter is loading, the query is off, the header is
 * left out and the list is marked as loading.
 */
import { useState } from "react";
import { View } from "react-native";
import { SelectSheet } from "@/components/common/design/SelectSheet";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { type SortOption, SortView } from "@/components/common/popups/SortView";
import { VerticalCardList } from "@/components/story/cards/VerticalCardList";
import { usePressCharacterInfo } from "@/features/storyDetail/usePressCharacterInfo";
import { Analytics } from "@/services/analytics/Analytics";
import {
  buildTavioOriginalSortClickEventProperties,
  TAVIO_ORIGINAL_FILTER_NAME,
} from "../buildTavioOriginalSortClickEventProperties";
import { useInfiniteTavioOriginalStories } from "../useInfiniteTavioOriginalStories";

type Props = { title: string; sortTypes: SortOption[]; defaultSort: string; isFilterLoading: boolean };

/** The originals in the order that the reader chooses. */
export function TavioOriginalStoryList({ title, sortTypes, defaultSort, isFilterLoading }: Props) {
  const { width } = useWindowFrame();
  // An unknown defaultSort gives the first option, and an empty sortTypes gives undefined. That is
  // why the later reads of sort are guarded.
  const [sort, setSort] = useState(
    () => sortTypes.find(({ value }) => value === defaultSort) ?? sortTypes[0],
  );
  const [isOpen, setIsOpen] = useState(false);
  // With no option to choose from, defaultSort itself goes to the query, so it must be a value
  // that the server accepts.
  const list = useInfiniteTavioOriginalStories({
    sort: sort?.value ?? defaultSort,
    enabled: !isFilterLoading,
  });
  const { onPressCard, onPressCreator } = usePressCharacterInfo({
    featureName: "character",
    filterName: TAVIO_ORIGINAL_FILTER_NAME,
    serviceDetail: "home",
  });

  // The sheet hands back a bare value, so the whole option is looked up again for its name and its
  // place in the list. A value that isn't in sortTypes is neither logged nor stored.
  function choose(value: string) {
    const option = sortTypes.find((each) => each.value === value);
    if (!option) return;
    Analytics.logEvent(
      "click_character_home_sort",
      buildTavioOriginalSortClickEventProperties({ option, options: sortTypes }),
    );
    setSort(option);
  }

  // isLoading comes after the spread of list so that it replaces the list's own flag and also
  // covers the wait for the filter.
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
