/*
 * Draws a scrollable row of chips, one for each type of memory, and marks the current one. Presses
 * go to the parent, which owns the form; the new type or filter comes back as props.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import { ScrollView, StyleSheet, View } from "react-native";
import { Chip } from "@/components/common/design/Chip";
import {
  ChatSummaryFilterMap,
  type ChatSummaryListForm,
  type ChatSummaryType,
  ChatSummaryTypeMap,
  ChatSummaryTypes,
} from "@/features/storyChat/memory/memoryList";

type Props = {
  currentFilter: ChatSummaryListForm["filter"];
  currentType: ChatSummaryType;
  isEditing: boolean;
  /**
   * Takes the presses on the long-term chip, current or not; onPressType gets those of the other
   * types.
   */
  onPressFilter: () => void;
  onPressType: (type: ChatSummaryType) => void;
};

const styles = StyleSheet.create({ row: { gap: 8, paddingHorizontal: 20, paddingVertical: 8 } });

/** The kinds of memory. The long-term ones can also be narrowed to the reader's own. */
export function ChatSummaryFilters({
  currentFilter,
  currentType,
  isEditing,
  onPressFilter,
  onPressType,
}: Props) {
  // No chips in edit mode, so the type can't change under a running selection.
  if (isEditing) return null;
  return (
    <View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {ChatSummaryTypes.map((type) => {
          const isCurrent = type === currentType;
          // Just the current chip takes the name of the filter. The others keep their type names,
          // whatever the filter is.
          const isNarrowed = isCurrent && currentFilter === "createdByUser";
          return (
            <Chip
              key={type}
              aria-pressed={isCurrent}
              variant={isCurrent ? "primary" : "outline"}
              label={isNarrowed ? ChatSummaryFilterMap.createdByUser : ChatSummaryTypeMap[type]}
              rightIcon={type === "longTerm" && isCurrent ? ChevronDown : undefined}
              onPress={() => (type === "longTerm" ? onPressFilter() : onPressType(type))}
            />
          );
        })}
      </ScrollView>
    </View>
  );
}
