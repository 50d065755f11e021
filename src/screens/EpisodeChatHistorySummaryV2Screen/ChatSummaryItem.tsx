/*
 * Draws one memory in one of three layouts: plain text for types other than long-term, a
 * collapsible row with a menu, or a row with a checkbox in edit mode. The row keeps no state of
 * its own. Expansion and selection come in as props, and presses go back to the parent with the id
 * or the whole item, so the parent must pass new props for a press to show.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import ChevronRight from "lucide-react-native/icons/chevron-right";
import EllipsisVertical from "lucide-react-native/icons/ellipsis-vertical";
import { StyleSheet } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Checkbox } from "@/components/common/popups/Checkbox";
import type { ChatSummaryType } from "@/features/storyChat/memory/memoryList";
import type { ChatSummaryV2 } from "@/features/storyChat/records";

type Props = {
  item: ChatSummaryV2;
  currentType: ChatSummaryType;
  isEditing: boolean;
  isExpanded: boolean;
  /**
   * Maps each selected id to who created that memory. The row just looks up the id.
   */
  selectedIds: ReadonlyMap<string, ChatSummaryV2["createdBy"]>;
  onPressHead: (id: string) => void;
  onPressMore: (item: ChatSummaryV2) => void;
  onSelectItem: (id: string, createdBy: ChatSummaryV2["createdBy"]) => void;
};

const styles = StyleSheet.create({ head: { flex: 1 }, title: { flexShrink: 1 } });

/** A memory; long-term ones can be expanded. */
export function ChatSummaryItem({
  item,
  currentType,
  isEditing,
  isExpanded,
  selectedIds,
  onPressHead,
  onPressMore,
  onSelectItem,
}: Props) {
  const { _id, badge, createdBy, summary, title } = item;
  const isLongTerm = currentType === "longTerm";
  // Names the controls for screen readers. An empty title falls through to the summary as well, so
  // the checkbox and the menu button still get a name.
  const name = title || summary;
  const text = (
    <Typo selectable leading="paragraph" fontColor="lineGray1">
      {summary}
    </Typo>
  );
  const heading = title ? (
    <Typo weight="semibold" numberOfLines={1} style={styles.title}>
      {title}
    </Typo>
  ) : null;

  // These types have no checkbox, toggle or menu, so isEditing and isExpanded have no effect on
  // them and the full text is shown.
  if (!isLongTerm)
    return (
      <VStack ph={20} pv={8} gap={8}>
        {heading}
        {text}
      </VStack>
    );

  // Shared by both long-term layouts. In the normal one it sits inside the pressable head; in edit
  // mode it stands beside the checkbox, where pressing it does nothing, and the text below is
  // shown even for rows that were collapsed.
  const label = (
    <>
      {badge ? <Badge label={badge} type="secondary" size="medium" /> : null}
      {heading}
    </>
  );
  return (
    <VStack ph={20} pv={8} gap={8}>
      <HStack alignItems="center" gap={8}>
        {isEditing ? (
          <>
            <Checkbox
              checked={selectedIds.has(_id)}
              accessibilityLabel={name}
              onPress={() => onSelectItem(_id, createdBy)}
            />
            {label}
          </>
        ) : (
          <>
            <HStack.Pressable
              accessibilityRole="button"
              accessibilityLabel={name}
              aria-expanded={isExpanded}
              hitSlop={{ top: 8, bottom: 8 }}
              alignItems="center"
              gap={8}
              style={styles.head}
              onPress={() => onPressHead(_id)}
            >
              <ThemedIcon color="lineGray2" width={20}>
                {isExpanded ? <ChevronDown /> : <ChevronRight />}
              </ThemedIcon>
              {label}
            </HStack.Pressable>
            <ThemedIcon.Pressable
              role="button"
              accessibilityLabel={`${name} 더 보기`}
              hitSlop={10}
              color="lineGray2"
              width={20}
              onPress={() => onPressMore(item)}
            >
              <EllipsisVertical />
            </ThemedIcon.Pressable>
          </>
        )}
      </HStack>
      {isExpanded || isEditing ? text : null}
    </VStack>
  );
}
