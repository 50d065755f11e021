/*
 * Shows the worldview tab: a strip of category chips and, below it, the entry groups of the
 * selected category. The state lives in useSeriesWorldview, whose result arrives as the worldview
 * prop; a press on a chip calls its handler, and the new selection and groups come back through
 * the same prop. Categories and groups fail separately. A failure of the categories replaces the
 * whole tab, while a failure of the groups is shown inside the list and leaves the chips usable.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { Chip } from "@/components/common/design/Chip";
import { EmptyCase } from "@/components/common/design/EmptyCase";
import { Typo } from "@/components/common/design/Typo";
import { SCREEN_PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { LoadingText } from "@/components/common/visuals/ShimmerSkeleton";
import type { StorySeries, StorySeriesAddonCategory, StorySeriesAddonGroup } from "@/features/series/records";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";
import { RestOfWindow } from "../stories/StoryListSection";
import type { useSeriesWorldview } from "./useSeriesWorldview";
import { WorldviewGroupCard } from "./WorldviewGroupCard";

/**
 * The owner is told how to add settings, and other users that they can explore the worldview once
 * it is set up.
 */
const WorldviewEmptyState = ({ isOwner }: { isOwner: boolean }) => (
  <RestOfWindow>
    <EmptyCase
      imageUri={EMPTY_CASE_IMAGE_URL.NO_ADDON}
      title="아직 세계관이 설정되지 않았어요"
      description={
        isOwner
          ? "애드온 설정을 통해\n세계관을 설명해보세요"
          : "설정이 완료되면\n이 시리즈의 세계관을 탐색할 수 있어요"
      }
    />
  </RestOfWindow>
);

type WorldviewCategoryChipsProps = {
  categories: StorySeriesAddonCategory[];
  selectedCategoryName?: string;
  onSelectCategory: (name: string) => void;
};

/**
 * A React Native ScrollView grows to fill its parent by default. Setting flexGrow to 0 keeps the
 * strip as high as its chips. The padding is on the content and not on the strip, so chips can
 * scroll right up to the screen's edge.
 */
const categoryChipsStyles = StyleSheet.create({
  strip: { flexGrow: 0 },
  chips: { gap: 8, paddingHorizontal: SCREEN_PADDING_HORIZONTAL },
});

/**
 * Categories are told apart by name, which serves as the key, the label and the selection value,
 * so two categories with the same name would clash. With no selection, the chips are all drawn as
 * outlines.
 */
const WorldviewCategoryChips = ({
  categories,
  selectedCategoryName,
  onSelectCategory,
}: WorldviewCategoryChipsProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={categoryChipsStyles.strip}
    contentContainerStyle={categoryChipsStyles.chips}
  >
    {categories.map(({ name }) => (
      <Chip
        key={name}
        label={name}
        variant={name === selectedCategoryName ? "primary" : "outline"}
        aria-pressed={name === selectedCategoryName}
        onPress={() => onSelectCategory(name)}
      />
    ))}
  </ScrollView>
);

type WorldviewGroupListProps = {
  seriesId: string;
  categoryName: string;
  /**
   * Undefined leaves LoadingText without text, while a total of 0 is shown as "0", because the
   * optional call skips just null and undefined.
   */
  totalCount?: number;
  groups: StorySeriesAddonGroup[];
  failure?: "all" | "next";
  onRetry: () => void;
};

const groupListStyles = StyleSheet.create({
  list: { gap: 20, paddingHorizontal: SCREEN_PADDING_HORIZONTAL },
  header: { flexDirection: "row", gap: 6 },
  cards: { gap: 12 },
});

/**
 * The card key joins the category and the group key. A WorldviewGroupCard keeps its position and
 * its loading flags in local state, so a group key that occurs in two categories must not reuse
 * the same card: the new group would open at the old position.
 */
const WorldviewGroupList = ({
  seriesId,
  categoryName,
  totalCount,
  groups,
  ...props
}: WorldviewGroupListProps) => (
  <View style={groupListStyles.list}>
    <View style={groupListStyles.header}>
      <Typo size="lg" weight="semibold" accessibilityRole="header">
        {categoryName}
      </Typo>
      <LoadingText size="lg" weight="semibold" fontColor="lineGray3" barWidth={24}>
        {totalCount?.toString()}
      </LoadingText>
    </View>
    {props.failure === "all" && <ListFailure onRetry={props.onRetry} />}
    <View style={groupListStyles.cards}>
      {groups.map((group) => (
        <WorldviewGroupCard
          key={`${categoryName} ${group.groupKey}`}
          seriesId={seriesId}
          categoryName={categoryName}
          group={group}
        />
      ))}
    </View>
    {props.failure === "next" && <NextPageFailure onRetry={props.onRetry} />}
  </View>
);

type WorldviewTabViewProps = {
  series: StorySeries;
  isOwner: boolean;
  worldview: ReturnType<typeof useSeriesWorldview>;
};

const styles = StyleSheet.create({ tab: { paddingVertical: 20, gap: 20 } });

/** Characters, places and other settings shared by the stories of a series. */
export function WorldviewTabView({ series, isOwner, worldview }: WorldviewTabViewProps) {
  const { categories, selectedCategoryName, groups } = worldview;
  // Has to come before the check for an empty list. Categories that failed to load may be empty
  // too, and the tab would then say that no worldview has been set up instead of offering a retry.
  if (worldview.haveCategoriesFailed) return <ListFailure onRetry={worldview.retryCategories} />;
  // An empty list means "nothing set up" only after loading has ended. Until then the tab renders
  // nothing, which avoids a flash of the empty state.
  if (categories.length === 0) {
    return worldview.isLoadingCategories ? null : <WorldviewEmptyState isOwner={isOwner} />;
  }
  // The chips appear as soon as there are categories, even with none selected. The group list
  // waits for a selection, since its header, its card keys and the entry requests of its cards
  // need the category name.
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
