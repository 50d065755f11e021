/*
 * Card for one shortcut of the hub, with name, description, a prompt preview, author and import
 * count. Pressing the card and choosing a menu entry run separate callbacks, so the caller decides
 * what opening, importing and reporting do. The menu button lies over the card's corner as a
 * sibling of the pressable area, not inside it, which keeps its presses apart from the card's.
 */
import Download from "lucide-react-native/icons/download";
import { StyleSheet, View } from "react-native";
import { Avatar } from "@/components/common/design/Avatar";
import { Badge } from "@/components/common/design/Badge";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { RepresentativeBadge } from "@/components/profile/RepresentativeBadge";
import { ShortcutMenuButton } from "@/components/shortcuts/ShortcutMenu";
import type { ShortcutCommand } from "@/features/shortcuts/records";
import { formatNumberWithCommas } from "@/lib/formatNumber";

/**
 * The nickname may shrink and is cut to one line, so a long one doesn't push out the badge or the
 * import count.
 */
const authorStyles = StyleSheet.create({ avatar: { width: 20, height: 20 }, nickname: { flexShrink: 1 } });

/** Author and import count. */
function HubAuthor({ item }: { item: ShortcutCommand }) {
  const { colors } = useColors();
  // Image and badge are optional. An absent or empty profileImage selects the avatar's fallback
  // without a source, and a badge without a url isn't drawn. The ternary with null matters there:
  // with && an empty url would itself become a child, and React Native doesn't accept bare strings
  // outside a text element.
  const { profileImage, nickname, badge, importCount } = item;
  return (
    <HStack mt={16} alignItems="center" justifyContent="space-between" gap={8}>
      <HStack flex={1} alignItems="center" gap={6}>
        <Avatar
          type={profileImage ? "Image" : "Fallback"}
          source={profileImage ? { uri: profileImage } : undefined}
          style={authorStyles.avatar}
        />
        <Typo size="xs" fontColor="mutedForeground" numberOfLines={1} style={authorStyles.nickname}>
          {nickname}
        </Typo>
        {badge?.url ? (
          <RepresentativeBadge
            size="xs"
            colors={badge.titleColors}
            image={badge.url}
            rank={badge.rank}
            title={badge.title}
          />
        ) : null}
      </HStack>
      <HStack alignItems="center" gap={4}>
        <Download width={14} height={14} color={colors.mutedForeground} />
        <Typo size="xs" fontColor="mutedForeground">
          {formatNumberWithCommas(importCount)}
        </Typo>
      </HStack>
    </HStack>
  );
}

type Props = {
  item: ShortcutCommand;
  onPress: () => void;
  onPressInstall: () => void;
  onPressReport: () => void;
};

const MENU_MARGIN = 24;

/**
 * The menu's offset of 16 equals the card's padding, which lines the button up with the name row.
 * That row keeps 32 free on its right so that a long name or the badge doesn't run under the
 * button. The name can shrink, so the badge beside it stays visible.
 */
const styles = StyleSheet.create({
  card: { padding: 16, gap: 8, borderWidth: 1, borderRadius: 12 },
  name: { flexShrink: 1 },
  prompt: { opacity: 0.7 },
  menu: { position: "absolute", top: 16, right: 16 },
});

/** A shortcut of the hub; a press shows its whole prompt. */
export function ShortcutHubListItem({ item, onPress, onPressInstall, onPressReport }: Props) {
  const { colors } = useColors();
  // An empty prompt leaves out its preview line. A filled one is cut to two lines, and the
  // description to one, which keeps the cards at similar heights. isOwn just adds a badge; the
  // menu has the same entries for the reader's own shortcuts.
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
