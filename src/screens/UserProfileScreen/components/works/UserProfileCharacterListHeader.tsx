/*
 * Shows the filter chips in a strip that scrolls sideways, and below it the total and the current
 * sort. It keeps no state: the selected values come in as props and each press goes out through a
 * callback. The type chips act at once, while visibility and sort only ask the parent to offer a
 * choice.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import { ScrollView, StyleSheet } from "react-native";
import { Chip } from "@/components/common/design/Chip";
import { VStack } from "@/components/common/design/stacks/VStack";
import { type SortOption, SortView } from "@/components/common/popups/SortView";
import { TYPE_FILTERS, type TypeFilter, type VisibilityFilter } from "./filters";

type Props = {
  characterTotalCount?: number;
  currentSort: SortOption;
  isMyProfile: boolean;
  /**
   * Must be one of the objects in TYPE_FILTERS, since the chips compare by identity; an equal copy
   * would leave both unselected.
   */
  typeFilter: TypeFilter;
  visibilityFilter: VisibilityFilter;
  onPressSelectSort: () => void;
  onPressTypeFilter: (filter: TypeFilter) => void;
  onPressVisibility: () => void;
};

const styles = StyleSheet.create({ strip: { gap: 8 } });

export function UserProfileCharacterListHeader({
  characterTotalCount,
  currentSort,
  isMyProfile,
  typeFilter,
  visibilityFilter,
  onPressSelectSort,
  onPressTypeFilter,
  onPressVisibility,
}: Props) {
  // An undefined value means no restriction, so the chip shows the general label "공개 여부" in
  // outline instead of that filter's own name. With "private" it reads "비공개" and is filled. Only
  // the owner sees this chip.
  const { name, value } = visibilityFilter;
  return (
    <VStack p={16} gap={20}>
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {TYPE_FILTERS.map((filter) => (
          <Chip
            key={filter.value}
            label={filter.name}
            variant={filter === typeFilter ? "primary" : "outline"}
            aria-pressed={filter === typeFilter}
            onPress={() => onPressTypeFilter(filter)}
          />
        ))}
        {isMyProfile && (
          <Chip
            label={value ? name : "공개 여부"}
            variant={value ? "primary" : "outline"}
            rightIcon={ChevronDown}
            onPress={onPressVisibility}
          />
        )}
      </ScrollView>
      <SortView
        title="작품 목록"
        totalCount={characterTotalCount}
        currentSort={currentSort}
        onPressSelectSort={onPressSelectSort}
      />
    </VStack>
  );
}
