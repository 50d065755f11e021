/*
 * Loads the addon categories of a series and, for the selected one, a paged list of addon groups.
 * Both queries wait for isActive, and the group query also waits for a selected name. An effect
 * picks the first category once the names arrive, through the same handler that is returned to the
 * caller.
 */
import { useQuery } from "@tanstack/react-query";
import { useEffect, useEffectEvent, useState } from "react";
import { storySeriesInfiniteQueries, storySeriesQueryKeys } from "@/features/series/queries";
import type {
  StorySeries,
  StorySeriesAddonGroup,
  StorySeriesAddonGroupPage,
} from "@/features/series/records";
import { Analytics } from "@/services/analytics/Analytics";
import { usePagedList } from "@/services/query/usePagedList";

const getGroups = ({ groups }: StorySeriesAddonGroupPage) => groups;
const getKey = ({ groupKey }: StorySeriesAddonGroup) => groupKey;

/** Worldview entries by category. Selects the first category. */
export function useSeriesWorldview({ series, isActive }: { series?: StorySeries; isActive: boolean }) {
  const seriesId = series?._id ?? "";
  const { data, isLoading, isError, refetch } = useQuery({
    ...storySeriesQueryKeys.getStorySeriesAddonCategories({ seriesId }),
    enabled: isActive,
  });
  const categories = data?.categories ?? [];
  const [selectedCategoryName, setSelectedCategoryName] = useState<string>();
  const groups = usePagedList(
    {
      ...storySeriesInfiniteQueries.getStorySeriesAddonCategoryGroups({
        seriesId,
        categoryName: selectedCategoryName ?? "",
      }),
      enabled: isActive && Boolean(selectedCategoryName),
    },
    getGroups,
    getKey,
  );

  // Logs only when the series is present and the name is in the list, but sets the selection in
  // either case. The automatic first selection passes through here too, so it sends the same
  // event.
  function handleSelectCategory(name: string) {
    const index = categories.findIndex((category) => category.name === name);
    if (series && index >= 0) {
      Analytics.logEvent("click_series_worldview_detail_chip", {
        addon_count: categories[index]?.addonCount,
        feature_name: "character",
        index,
        series_id: series._id,
        series_name: series.name,
        service_detail: "series",
      });
    }
    setSelectedCategoryName(name);
  }
  // Lets the effect call the latest handler without depending on it; the handler is new on each
  // render and would rerun the effect each time.
  const selectFirst = useEffectEvent(handleSelectCategory);
  const firstName = categories[0]?.name;
  useEffect(() => {
    if (firstName && !selectedCategoryName) selectFirst(firstName);
  }, [firstName, selectedCategoryName]);

  // A failed refetch that still has data isn't reported as a failure. groupsTotalCount falls back
  // to 0 when the groups failed without a first page.
  return {
    categories,
    isLoadingCategories: isLoading,
    haveCategoriesFailed: isError && !data,
    retryCategories: () => void refetch(),
    selectedCategoryName,
    handleSelectCategory,
    groups,
    groupsTotalCount: groups.firstPage?.totalCount ?? (groups.failure && 0),
  };
}
