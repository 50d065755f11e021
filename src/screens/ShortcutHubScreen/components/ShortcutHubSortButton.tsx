/*
 * Shows the current sort and opens a menu to pick another. The choice is only reported through
 * onChange; the label changes once the parent passes the new sort back.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ContextMenuTrigger } from "@/components/common/menus/showContextMenu";
import type { HubShortcutSort } from "@/features/shortcuts/api/getHubShortcutCommands";
import { SortLabel } from "./SortLabel";

type Props = { sort: HubShortcutSort; onChange: (sort: HubShortcutSort) => void };

/**
 * Typed as a Record over the sort type, so a new sort value fails to compile until it has a label.
 * The key order is also the menu order.
 */
const LABELS: Record<HubShortcutSort, string> = { POPULAR: "인기순", LATEST: "최신순" };

export function ShortcutHubSortButton({ sort, onChange }: Props) {
  const { colors } = useColors();
  // Object.keys returns plain strings, hence the cast. Each option sits in an array of its own, so
  // every sort forms a separate menu group.
  const items = (Object.keys(LABELS) as HubShortcutSort[]).map((value) => [
    {
      key: value,
      label: <SortLabel label={LABELS[value]} isCurrent={value === sort} />,
      onPress: () => onChange(value),
    },
  ]);
  return (
    <ContextMenuTrigger menu={{ items, side: "bottom", align: "end", minWidth: 140 }}>
      <Pressable accessibilityRole="button" accessibilityLabel={`정렬 ${LABELS[sort]}`} hitSlop={8}>
        <HStack alignItems="center" gap={2}>
          <Typo size="sm" weight="medium" fontColor="mutedForeground">
            {LABELS[sort]}
          </Typo>
          <ChevronDown width={14} height={14} color={colors.mutedForeground} />
        </HStack>
      </Pressable>
    </ContextMenuTrigger>
  );
}
