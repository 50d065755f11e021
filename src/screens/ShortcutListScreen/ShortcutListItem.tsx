/*
 * Draws one row of the user's shortcuts: name with pin mark, description, prompt preview, and a
 * menu to edit, pin or delete. The row changes nothing itself and hands its item to the callback
 * of the chosen action.
 */
import Pin from "lucide-react-native/icons/pin";
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ShortcutMenuButton } from "@/components/shortcuts/ShortcutMenu";
import type { ShortcutCommand } from "@/features/shortcuts/records";

/**
 * Taking the item as an argument lets a parent give the same three functions to every row instead
 * of making new ones for each.
 */
type Action = (item: ShortcutCommand) => void;
type Props = {
  item: ShortcutCommand;
  /**
   * Supplied by the screen, because the row does not know the safe area.
   */
  menuBottomInset: number;
  onPressEdit: Action;
  onPressTogglePin: Action;
  onPressDelete: Action;
};

/**
 * The name shrinks so that a long one leaves the pin visible. The prompt's line height is 1.375
 * times its font size: 11 * 1.375 = 15.125.
 */
const styles = StyleSheet.create({
  name: { flexShrink: 1 },
  prompt: { fontSize: 11, lineHeight: 15.125 },
});

export function ShortcutListItem({
  item,
  menuBottomInset,
  onPressEdit,
  onPressTogglePin,
  onPressDelete,
}: Props) {
  const { colors } = useColors();
  // isPinned drives both the pin icon and the menu label, so the entry reads as unpin for a pinned
  // row. The callback is the same either way, and its receiver decides from the item.
  const { name, description, prompt, isPinned } = item;
  return (
    <HStack ph={20} pv={12} gap={8} alignItems="flex-start" testID="my-shortcut">
      <VStack flex={1} gap={4}>
        <HStack alignItems="center" gap={4}>
          <Typo size="sm" weight="semibold" numberOfLines={1} style={styles.name}>
            {`/${name}`}
          </Typo>
          {isPinned && <Pin width={14} height={14} color={colors.mutedForeground} aria-label="고정됨" />}
        </HStack>
        <Typo size="xs" numberOfLines={1}>
          {description}
        </Typo>
        <Typo fontColor="mutedForeground" numberOfLines={2} style={styles.prompt}>
          {prompt}
        </Typo>
      </VStack>
      <ShortcutMenuButton
        name={name}
        bottomInset={menuBottomInset}
        items={[
          [
            { key: "edit", label: "수정", onPress: () => onPressEdit(item) },
            { key: "pin", label: isPinned ? "고정 해제" : "고정", onPress: () => onPressTogglePin(item) },
          ],
          [{ key: "delete", label: "삭제", destructive: true, onPress: () => onPressDelete(item) }],
        ]}
      />
    </HStack>
  );
}
