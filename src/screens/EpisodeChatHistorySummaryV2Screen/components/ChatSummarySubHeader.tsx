/*
 * Draws the line above the list: a count on the left and, for types that have an order, a button
 * with the current order on the right. Edit mode swaps the total for the number selected and
 * removes the order button.
 */
import ArrowDownUp from "lucide-react-native/icons/arrow-down-up";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import {
  type ChatSummaryListForm,
  ChatSummaryOrderMap,
  isOrdered,
  MAX_USER_SUMMARY_COUNT,
} from "@/features/storyChat/memory/memoryList";

type Props = {
  currentFilter: ChatSummaryListForm["filter"];
  currentOrderBy: ChatSummaryListForm["orderBy"];
  currentType: ChatSummaryListForm["type"];
  isEditing: boolean;
  selectedCount: number;
  /** Missing until the list is there. */
  totalCount?: number;
  onPressOrderBy: () => void;
};

export function ChatSummarySubHeader({
  currentFilter,
  currentOrderBy,
  currentType,
  isEditing,
  selectedCount,
  totalCount,
  onPressOrderBy,
}: Props) {
  // Goals have neither count nor order line.
  if (currentType === "goal") return null;
  // The maximum applies to the user's own memories, so it follows the total under that filter
  // alone: a total of 5 reads as 5, a slash and the maximum. The edit mode count never carries it.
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
      {isOrdered(currentType) && !isEditing ? (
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
