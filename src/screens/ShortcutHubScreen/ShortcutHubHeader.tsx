/*
 * Top of the shortcut hub: a search row, and a row with the number of shortcuts and a sort menu.
 * Both are controlled by the caller, which holds the search text and the sort order and receives
 * changes through callbacks. Typing only reports the text; the search itself is requested by the
 * keyboard's search key or the button, which share one handler.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import Search from "lucide-react-native/icons/search";
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { useTypographyStyle } from "@/components/common/design/hooks/useTypographyStyle";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { TextInput } from "@/components/common/design/TextInput";
import { Typo } from "@/components/common/design/Typo";
import { ContextMenuTrigger } from "@/components/common/menus/showContextMenu";
import { ShimmerSkeleton } from "@/components/common/visuals/ShimmerSkeleton";
import type { HubShortcutSort } from "@/features/shortcuts/api";

type ShortcutHubHeaderProps = { value: string; onChangeText: (text: string) => void; onSubmit: () => void };

const HEIGHT = 36;
const styles = StyleSheet.create({ input: { flex: 1, height: HEIGHT, fontSize: 14, paddingVertical: 0 } });

export function ShortcutHubHeader({ value, onChangeText, onSubmit }: ShortcutHubHeaderProps) {
  const { colors, isDark } = useColors();
  // lineHeight is split off so that it doesn't reach the input, while the other text styles do.
  // styles.input comes later in the style array, so its font size of 14 wins over the
  // typography's.
  const { lineHeight: _natural, ...textStyle } = useTypographyStyle({ fontColor: "foreground", isDark });
  return (
    <HStack alignItems="center" gap={8} ph={16} pt={12}>
      <HStack
        flex={1}
        alignItems="center"
        gap={8}
        ph={12}
        bgColor="card"
        borderColor="border"
        borderRadius={8}
      >
        <Search width={16} height={16} color={colors.mutedForeground} />
        <TextInput
          accessibilityLabel="단축어 이름 검색"
          placeholder="단축어 이름 검색"
          placeholderTextColor={colors.mutedForeground}
          selectionColor={colors.brand}
          returnKeyType="search"
          autoCapitalize="none"
          autoCorrect={false}
          value={value}
          onChangeText={onChangeText}
          onSubmitEditing={onSubmit}
          style={[textStyle, styles.input]}
        />
      </HStack>
      <Button label="검색" size="default" onPress={onSubmit} />
    </HStack>
  );
}

/**
 * Weight and colour mark the current order in the menu, which has no other sign for it.
 */
const SortLabel = ({ label, isCurrent }: { label: string; isCurrent: boolean }) => (
  <Typo
    size="sm"
    weight={isCurrent ? "medium" : "regular"}
    fontColor={isCurrent ? "foreground" : "mutedForeground"}
  >
    {label}
  </Typo>
);

type ShortcutHubSortButtonProps = { sort: HubShortcutSort; onChange: (sort: HubShortcutSort) => void };

/**
 * The record type demands a label for each sort value, so a new value fails to compile until it
 * has one. The key order is also the menu order, with POPULAR first.
 */
const LABELS: Record<HubShortcutSort, string> = { POPULAR: "인기순", LATEST: "최신순" };

function ShortcutHubSortButton({ sort, onChange }: ShortcutHubSortButtonProps) {
  const { colors } = useColors();
  // Object.keys returns plain strings, hence the cast. Each entry is wrapped in an array of its
  // own, making a group of one item.
  const items = (Object.keys(LABELS) as HubShortcutSort[]).map((value) => [
    {
      key: value,
      label: <SortLabel label={LABELS[value]} isCurrent={value === sort} />,
      // Picking the current order also calls onChange, so the caller has to cope with an unchanged
      // value.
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

type HubCountRowProps = {
  /** Undefined before the list is loaded. */
  totalCount?: number;
  /**
   * Matters just while totalCount is undefined; a known count stays visible during a later load.
   */
  isLoading: boolean;
  sort: HubShortcutSort;
  onChangeSort: (sort: HubShortcutSort) => void;
};

/**
 * Compares with undefined, so a count of 0 still reads "단축어 0개". With no count and no loading, the
 * empty View stays as the first child: without it, space-between would move the sort button to the
 * left edge.
 */
export const HubCountRow = ({ totalCount, isLoading, sort, onChangeSort }: HubCountRowProps) => (
  <HStack alignItems="center" justifyContent="space-between" ph={16} pv={12}>
    {totalCount === undefined ? (
      <View>{isLoading && <ShimmerSkeleton width={96} height={16} borderRadius={6} />}</View>
    ) : (
      <Typo size="sm">
        {"단축어 "}
        <Typo size="sm" weight="semibold" fontColor="blue">
          {totalCount}
        </Typo>
        개
      </Typo>
    )}
    <ShortcutHubSortButton sort={sort} onChange={onChangeSort} />
  </HStack>
);
