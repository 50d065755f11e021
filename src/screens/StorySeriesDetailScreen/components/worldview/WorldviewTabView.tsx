/*
 * Chooses what the worldview tab shows: a failure, nothing, the empty state, or the chips with the
 * groups of the selected category. All data and handlers come in through `worldview`, so the
 * caller runs that hook and this view holds no state.
 */
import { StyleSheet, View } from "react-native";
import { ListFailure } from "@/components/common/lists/ListFailure";
import type { StorySeries } from "@/features/series/records";
import type { useSeriesWorldview } from "./useSeriesWorldview";
import { WorldviewCategoryChips } from "./WorldviewCategoryChips";
import { WorldviewEmptyState } from "./WorldviewEmptyState";
import { WorldviewGroupList } from "./WorldviewGroupList";

type Props = { series: StorySeries; isOwner: boolean; worldview: ReturnType<typeof useSeriesWorldview> };

const styles = StyleSheet.create({ tab: { paddingVertical: 20, gap: 20 } });

/** People, places and things that the stories of a series share. */
export function WorldviewTabView({ series, isOwner, worldview }: Props) {
  const { categories, selectedCategoryName, groups } = worldview;
  // Checked before the length, since a failed load may leave the list empty and would then pass
  // for a series without a worldview.
  if (worldview.haveCategoriesFailed) return <ListFailure onRetry={worldview.retryCategories} />;
  if (categories.length === 0) {
    // Stays blank while loading, so the empty state doesn't flash before the categories arrive.
    return worldview.isLoadingCategories ? null : <WorldviewEmptyState isOwner={isOwner} />;
  }
  return (
    <View style={styles.tab}>
      <WorldviewCategoryChips
        categories={categories}
        selectedCategoryName={selectedCategoryName}
        onSelectCategory={worldview.handleSelectCategory}
      />
      {selectedCategoryName && (
        <WorldviewGroupList
          seriesId={series._id}
          categoryName={selectedCategoryName}
          totalCount={worldview.groupsTotalCount}
          groups={groups.items}
          failure={groups.failure}
          onRetry={groups.retry}
        />
      )}
    </View>
  );
}
