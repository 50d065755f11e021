/*
 * Draws one row of the shortcut list: name, badges, description, details for hub shortcuts and a
 * menu button. The row decides from the item's source and owner which of these appear. Pressing
 * its body hands the item to the caller, while the menu button opens the actions the caller
 * prepared. The input's ref is passed through to that button, which uses it to keep the keyboard
 * open.
 */
import Download from "lucide-react-native/icons/download";
import Ellipsis from "lucide-react-native/icons/ellipsis";
import Pin from "lucide-react-native/icons/pin";
import type { RefObject } from "react";
import { StyleSheet, type TextInput } from "react-native";
import { Avatar } from "@/components/common/design/Avatar";
import { Badge } from "@/components/common/design/Badge";
import { useColors } from "@/components/common/design/hooks/useColors";
import { IconButton } from "@/components/common/design/IconButton";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo, type TypoProps } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { useKeyboardStore } from "@/components/common/layouts/useKeyboardStore";
import { type ContextMenuItem, ContextMenuTrigger } from "@/components/common/menus/showContextMenu";
import type { ShortcutCommand, ShortcutSourceType } from "@/features/shortcuts/records";
import { formatNumberWithCommas } from "@/lib/formatNumber";

/**
 * Only the nickname can shrink, so a long one gives way before the count does.
 */
const metaStyles = StyleSheet.create({
  avatar: { width: 16, height: 16 },
  nickname: { flexShrink: 1 },
});
const text: TypoProps = { size: "xs", leading: "none", fontColor: "mutedForeground", numberOfLines: 1 };

/** Author and import count of a hub shortcut. */
function ShortcutHubItemMeta({ item: { nickname, profileImage, importCount } }: { item: ShortcutCommand }) {
  // An empty picture address counts as none and leads to the fallback avatar.
  const { colors } = useColors();
  return (
    <HStack alignItems="center" gap={4}>
      <Avatar
        type={profileImage ? "Image" : "Fallback"}
        source={profileImage ? { uri: profileImage } : undefined}
        style={metaStyles.avatar}
      />
      <Typo {...text} style={metaStyles.nickname}>
        {nickname}
      </Typo>
      <Typo {...text}>·</Typo>
      <Download width={12} height={12} color={colors.mutedForeground} />
      <Typo {...text}>{formatNumberWithCommas(importCount)}</Typo>
    </HStack>
  );
}

type ShortcutItemContextMenuProps = { items: ContextMenuItem[][]; inputRef: RefObject<TextInput | null> };

/**
 * The bottom inset for a closed keyboard; an open one replaces it with its own height.
 */
const MENU_MARGIN = 16;
const menuStyles = StyleSheet.create({ trigger: { alignSelf: "center" } });

/** Keeps the keyboard open while the menu is shown. */
export function ShortcutItemContextMenu({ items, inputRef }: ShortcutItemContextMenuProps) {
  // Read from the store on render, so the menu's inset follows the keyboard as it opens and
  // closes.
  const { keyboardHeight, keyboardVisible } = useKeyboardStore();
  return (
    <ContextMenuTrigger
      style={menuStyles.trigger}
      menu={{
        items,
        side: "bottom",
        align: "end",
        screenInsets: { bottom: keyboardVisible ? keyboardHeight : MENU_MARGIN },
      }}
      onPressIn={() => {
        // Runs when the press begins, before the menu is opened by it. The check matters: focusing
        // the input while the keyboard is closed would bring the keyboard up.
        if (keyboardVisible) inputRef.current?.focus();
      }}
    >
      <IconButton icon={Ellipsis} size="small" variant="plain" accessibilityLabel="더보기" />
    </ContextMenuTrigger>
  );
}

type Props = {
  item: ShortcutCommand;
  /**
   * Useful where sources are mixed in one list; the badge would repeat itself in a list of a
   * single source.
   */
  showSourceBadge: boolean;
  menuItems: ContextMenuItem[][];
  inputRef: RefObject<TextInput | null>;
  onPressItem: (item: ShortcutCommand) => void;
};

/**
 * The `Record` type requires an entry for every source type, so adding a source without a badge
 * fails type checking. The entries are spread straight into `Badge`, so their keys must be its
 * prop names.
 */
const SOURCE_BADGES: Record<
  ShortcutSourceType,
  { label: string; textColor: ColorToken; bgColor: ColorToken }
> = {
  CREATOR: { label: "제작자", textColor: "violet", bgColor: "violetForeground" },
  HUB: { label: "허브", textColor: "green", bgColor: "greenForeground" },
  PERSONAL: { label: "나", textColor: "yellowStroke", bgColor: "yellowForeground" },
};

/**
 * `minWidth: 0` lets the body become narrower than its text, which browsers otherwise refuse. Long
 * names and descriptions are then cut off and the menu button stays inside the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", paddingRight: 8 },
  body: { flex: 1, minWidth: 0, gap: 4, paddingVertical: 10, paddingLeft: 16, paddingRight: 8 },
  name: { flexShrink: 1 },
});

/**
 * The menu button is a sibling of the pressable body and not its child, so opening the menu
 * doesn't also select the shortcut.
 */
export function ShortcutListItem({ item, showSourceBadge, menuItems, inputRef, onPressItem }: Props) {
  const { colors } = useColors();
  // Ownership gets a badge for hub items alone. The user's own hub shortcut can show two badges,
  // "내 단축어" and "허브", while a personal one shows just "나". An item without a source type gets no
  // source badge.
  const { name, description, isPinned, isOwn, sourceType } = item;
  return (
    <HStack testID="shortcut-row" style={styles.row}>
      <Pressable
        accessibilityRole="button"
        onPress={() => onPressItem(item)}
        style={({ pressed }) => [styles.body, pressed && { backgroundColor: colors.hover }]}
      >
        <HStack alignItems="center" gap={4}>
          <Typo size="sm" weight="semibold" leading="none" numberOfLines={1} style={styles.name}>
            {`/${name}`}
          </Typo>
          {isPinned && <Pin width={12} height={12} color={colors.mutedForeground} aria-label="고정됨" />}
          {sourceType === "HUB" && isOwn && <Badge size="small" type="secondary" label="내 단축어" />}
          {showSourceBadge && sourceType && <Badge size="small" {...SOURCE_BADGES[sourceType]} />}
        </HStack>
        <Typo size="xs" leading="none" fontColor="mutedForeground" numberOfLines={1}>
          {description}
        </Typo>
        {sourceType === "HUB" && <ShortcutHubItemMeta item={item} />}
      </Pressable>
      <ShortcutItemContextMenu items={menuItems} inputRef={inputRef} />
    </HStack>
  );
}
