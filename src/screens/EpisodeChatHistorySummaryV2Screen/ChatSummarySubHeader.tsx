/*
 * Holds the two bars above the memory list: the chips that choose a type, and below them a line
 * with a count and the current order. Both are driven by the list form and by isEditing, and
 * report presses through callbacks without changing anything themselves. Edit mode hides the chips
 * and the order button, so the list can't be switched from here while memories are being selected.
 */
import ArrowDownUp from "lucide-react-native/icons/arrow-down-up";
import ChevronDown from "lucide-react-native/icons/chevron-down";
import { ScrollView, StyleSheet, View } from "react-native";
import { Chip } from "@/components/common/design/Chip";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import {
  ChatSummaryFilterMap,
  type ChatSummaryListForm,
  ChatSummaryOrderMap,
  type ChatSummaryType,
  ChatSummaryTypeMap,
  ChatSummaryTypes,
  hasOrder,
  MAX_USER_SUMMARY_COUNT,
} from "@/features/storyChat/memory/memoryList";

type ChatSummarySubHeaderProps = {
  currentFilter: ChatSummaryListForm["filter"];
  currentOrderBy: ChatSummaryListForm["orderBy"];
  currentType: ChatSummaryListForm["type"];
  isEditing: boolean;
  selectedCount: number;
  /** Undefined before the list is loaded. */
  totalCount?: number;
  onPressOrderBy: () => void;
};

/**
 * The count has two meanings: the number selected in edit mode, otherwise the total. The selected
 * count is shown even when the total is not known yet.
 */
export function ChatSummarySubHeader({
  currentFilter,
  currentOrderBy,
  currentType,
  isEditing,
  selectedCount,
  totalCount,
  onPressOrderBy,
}: ChatSummarySubHeaderProps) {
  // Goals get no such line at all, neither count nor order.
  if (currentType === "goal") return null;
  // The limit concerns the user's own memories, so it appears just with that filter. With 3 of
  // them the text is 3, a slash, MAX_USER_SUMMARY_COUNT and the counter word; with another filter
  // it is 3 and the counter word.
  const limit = currentFilter === "createdByUser" ? `/${MAX_USER_SUMMARY_COUNT}` : "";
  return (
    <HStack height={36} ph={20} alignItems="center" justifyContent="space-between">
      <HStack gap={4} alignItems="center" aria-live="polite">
        <Typo size="sm" fontColor="lineGray2">
          {isEditing ? "선택" : "총"}
        </Typo>
        {isEditing || totalCount !== undefined ? (
          <Typo size="sm" weight="semibold">
            {isEditing ? `${selectedCount}개` : `${totalCount}${limit}개`}
          </Typo>
        ) : null}
      </HStack>
      {hasOrder(currentType) && !isEditing ? (
        <HStack.Pressable
          accessibilityRole="button"
          hitSlop={8}
          gap={4}
          alignItems="center"
          onPress={onPressOrderBy}
        >
          <Typo size="sm" weight="medium" fontColor="lineGray1">
            {ChatSummaryOrderMap[currentOrderBy]}
          </Typo>
          <ThemedIcon width={16} color="lineGray2">
            <ArrowDownUp />
          </ThemedIcon>
        </HStack.Pressable>
      ) : null}
    </HStack>
  );
}

type ChatSummaryFiltersProps = {
  currentFilter: ChatSummaryListForm["filter"];
  currentType: ChatSummaryType;
  isEditing: boolean;
  /**
   * Called for the long-term chip whether or not it is the current one, so reaching that type goes
   * through here and not through onPressType.
   */
  onPressFilter: () => void;
  onPressType: (type: ChatSummaryType) => void;
};

const styles = StyleSheet.create({ row: { gap: 8, paddingHorizontal: 20, paddingVertical: 8 } });

/** Tabs for the types of memory. Long-term ones also have a filter. */
export function ChatSummaryFilters({
  currentFilter,
  currentType,
  isEditing,
  onPressFilter,
  onPressType,
}: ChatSummaryFiltersProps) {
  if (isEditing) return null;
  return (
    <View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {ChatSummaryTypes.map((type) => {
          const isCurrent = type === currentType;
          // The filter renames the current chip alone; the others keep the names of their types.
          // The long-term chip thus shows which part of its memories is listed.
          const isFiltered = isCurrent && currentFilter === "createdByUser";
          return (
            <Chip
              key={type}
              aria-pressed={isCurrent}
              variant={isCurrent ? "primary" : "outline"}
              label={isFiltered ? ChatSummaryFilterMap.createdByUser : ChatSummaryTypeMap[type]}
              rightIcon={type === "longTerm" && isCurrent ? ChevronDown : undefined}
              onPress={() => (type === "longTerm" ? onPressFilter() : onPressType(type))}
            />
          );
        })}
      </ScrollView>
    </View>
  );
}
