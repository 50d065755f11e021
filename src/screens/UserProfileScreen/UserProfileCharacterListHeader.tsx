/*
 * Draws the filter chips and the sort row above a profile's works, and defines the filters they
 * offer. The component holds no state: the selected filters come in as props, and presses are
 * reported to the parent. Type is chosen directly from a chip, whereas the visibility chip only
 * asks the parent to offer the choices.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import { ScrollView, StyleSheet } from "react-native";
import { Chip } from "@/components/common/design/Chip";
import { VStack } from "@/components/common/design/stacks/VStack";
import { type SortOption, SortView } from "@/components/common/lists/SortView";
import type { ContentVisibility } from "@/features/content/records";
import { CONTENT_CATEGORY, type ContentCategory } from "@/lib/contentCategory";

type Filter<Value> = { name: string; value: Value };
type TypeFilter = Filter<ContentCategory>;
/** Undefined means any visibility. */
type VisibilityFilter = Filter<ContentVisibility | undefined>;

const [STORIES, CHARACTERS]: [TypeFilter, TypeFilter] = [
  { name: "스토리", value: CONTENT_CATEGORY.STORY },
  { name: "캐릭터", value: CONTENT_CATEGORY.CHARACTER },
];
/**
 * The selected chip is found by identity, so `typeFilter` has to be one of these two objects. A
 * copy with the same name and value would highlight neither.
 */
export const TYPE_FILTERS = [STORIES, CHARACTERS] as const;

/**
 * The tuple type requires a first entry, so `VISIBILITY_FILTERS[0]` is known to exist and can
 * serve as a starting value.
 */
export const VISIBILITY_FILTERS: [VisibilityFilter, ...VisibilityFilter[]] = [
  { name: "전체", value: undefined },
  { name: "공개", value: "public" },
  { name: "링크 공개", value: "linkonly" },
  { name: "비공개", value: "private" },
];

type Props = {
  characterTotalCount?: number;
  currentSort: SortOption;
  /**
   * Only the user's own profile gets the visibility chip.
   */
  isMyProfile: boolean;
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
  // An undefined `value` means no filter is active, and the outlined chip then names the filter
  // itself, `공개 여부`, rather than `전체`. With `public` it reads `공개` in the primary style.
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
