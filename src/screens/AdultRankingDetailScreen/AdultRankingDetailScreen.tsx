/*
 * Shows a ranked story list for a period the user picks. The route supplies the filters,
 * usePeriodFilter holds the current one, and that filter's resourceUrl decides which stories the
 * infinite query loads. The filter's name labels the sort selector and identifies the list. An
 * info button opens a sheet about ranking updates.
 */
import Info from "lucide-react-native/icons/info";
import { HStack } from "@/components/common/design/stacks/HStack";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "@/components/common/layouts/layout";
import { PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { CurationLayout } from "@/components/home/CurationLayout";
import { SortSelector } from "@/components/home/SortSelector";
import { usePeriodFilter } from "@/components/home/sections/usePeriodFilter";
import { RankingUpdateInfoBottomSheet } from "@/components/home/tabs/RankingFilters";
import { useStoryList, VerticalCardList } from "@/components/story/cards/VerticalCardList";
import { usePressCharacterInfo } from "@/features/cards/storyCards";
import { homeInfiniteQueries } from "@/features/content/homeQueries";
import type { HomeSectionQuery } from "@/features/home/records";
import { useRootRoute } from "@/services/navigation/useRootRoute";

const TITLE = "성인 인기 랭킹";
const SET_TYPE = "best_rank";
/**
 * Kept outside the component so that a route without a filterList hands usePeriodFilter the same
 * array on each render, not a fresh one.
 */
const NO_FILTERS: HomeSectionQuery[] = [];

export default function AdultRankingDetailScreen() {
  const { params } = useRootRoute<"AdultRankingDetailScreen">();
  const { currentFilter, onPressSelectSort } = usePeriodFilter({
    filters: params?.filterList ?? NO_FILTERS,
    defaultFilter: params?.defaultFilter,
  });
  // With no current filter there is no URL to load from, so the fallback switches the query off
  // through enabled.
  const resourceUrl = currentFilter?.resourceUrl ?? "";
  const list = useStoryList({
    ...homeInfiniteQueries.getStoriesByResourceUrl({ resourceUrl }),
    enabled: resourceUrl !== "",
  });
  // The same set type goes to the press handlers and to the list, which keeps the two in
  // agreement.
  const { onPressCard, onPressCreator } = usePressCharacterInfo({ setType: SET_TYPE });
  const { show } = useCustomScreenTrueSheet();
  const name = currentFilter?.name ?? "";
  // Using the filter name as the list's key makes React remount the list when the period changes,
  // so scroll position and other local state don't carry over. Two filters with the same name
  // would share one list instance.
  return (
    <CurationLayout
      title={TITLE}
      RightElement={
        <ThemedIcon.Pressable
          width={24}
          hitSlop={hitSlop.small}
          accessibilityRole="button"
          accessibilityLabel="랭킹 업데이트 시간"
          onPress={() => void show({ Component: <RankingUpdateInfoBottomSheet showLiveRankingText /> })}
        >
          <Info />
        </ThemedIcon.Pressable>
      }
    >
      <HStack justifyContent="flex-end" ph={PADDING_HORIZONTAL} pv={12}>
        <SortSelector label={name} onPress={onPressSelectSort} />
      </HStack>
      <VerticalCardList
        {...list}
        key={name}
        showRanking
        title={TITLE}
        setType={SET_TYPE}
        currentFilter={[name]}
        featureName="character"
        serviceDetail="home"
        onPressCard={onPressCard}
        onPressCreator={onPressCreator}
      />
    </CurationLayout>
  );
}
