/*
 * Draws one shared shortcut as a pressable card with a menu button in its corner. The card opens
 * the shortcut, while installing and reporting go through the menu; all three actions are
 * callbacks from the parent, so the item holds no state.
 */
import { StyleSheet, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ShortcutMenuButton } from "@/components/shortcuts/ShortcutMenu";
import type { ShortcutCommand } from "@/features/shortcuts/records";
import { HubAuthor } from "./HubAuthor";

type Props = {
  item: ShortcutCommand;
  onPress: () => void;
  onPressInstall: () => void;
  onPressReport: () => void;
};

/**
 * Handed to the menu button as its bottomInset.
 */
const MENU_MARGIN = 24;

/**
 * The name may shrink, so a long one is cut off before it pushes the badge out. The menu's offset
 * of 16 matches the card's padding, which lines it up with the first row.
 */
const styles = StyleSheet.create({
  card: { padding: 16, gap: 8, borderWidth: 1, borderRadius: 12 },
  name: { flexShrink: 1 },
  prompt: { opacity: 0.7 },
  menu: { position: "absolute", top: 16, right: 16 },
});

/** What somebody shares, with the whole card as the way to its prompt. */
export function ShortcutHubListItem({ item, onPress, onPressInstall, onPressReport }: Props) {
  const { colors } = useColors();
  const { name, description, prompt, isOwn } = item;
  return (
    <View testID="hub-shortcut">
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`/${name}, ${description}`}
        pressedEffect
        onPress={onPress}
        style={[styles.card, { backgroundColor: colors.card, borderColor: colors.border }]}
      >
        <HStack alignItems="center" gap={6} pr={32}>
          <Typo weight="semibold" numberOfLines={1} style={styles.name}>
            {`/${name}`}
          </Typo>
          {isOwn && <Badge size="medium" type="secondary" label="내 단축어" />}
        </HStack>
        <Typo size="sm" numberOfLines={1}>
          {description}
        </Typo>
        {prompt ? (
          <Typo size="xs" numberOfLines={2} style={styles.prompt}>
            {prompt}
          </Typo>
        ) : null}
        <HubAuthor item={item} />
      </Pressable>
      <View style={styles.menu}>
        <ShortcutMenuButton
          name={name}
          bottomInset={MENU_MARGIN}
          items={[
            [{ key: "install", label: "내 단축어에 담기", onPress: onPressInstall }],
            [{ key: "report", label: "신고", destructive: true, onPress: onPressReport }],
          ]}
        />
      </View>
    </View>
  );
}
