/*
 * Draws the bottom line of a hub card: avatar, nickname and optional badge on the left, the import
 * count on the right. Everything comes from the shortcut passed in, and missing pictures or badges
 * are handled here, so callers need not check for them.
 */
import Download from "lucide-react-native/icons/download";
import { StyleSheet } from "react-native";
import { Avatar } from "@/components/common/design/Avatar";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { RepresentativeBadge } from "@/components/profile/RepresentativeBadge";
import type { ShortcutCommand } from "@/features/shortcuts/records";
import { formatNumberWithCommas } from "@/lib/formatNumber";

/**
 * Letting the nickname shrink makes a long one truncate on its single line, leaving room for the
 * badge beside it.
 */
const styles = StyleSheet.create({ avatar: { width: 20, height: 20 }, nickname: { flexShrink: 1 } });

/** Who shares it, and how many have taken it. */
export function HubAuthor({ item }: { item: ShortcutCommand }) {
  const { colors } = useColors();
  // A missing or empty profileImage switches the avatar to its fallback with no source. A badge is
  // drawn only when it has a url, since that is its image.
  const { profileImage, nickname, badge, importCount } = item;
  return (
    <HStack mt={16} alignItems="center" justifyContent="space-between" gap={8}>
      <HStack flex={1} alignItems="center" gap={6}>
        <Avatar
          type={profileImage ? "Image" : "Fallback"}
          source={profileImage ? { uri: profileImage } : undefined}
          style={styles.avatar}
        />
        <Typo size="xs" fontColor="mutedForeground" numberOfLines={1} style={styles.nickname}>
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
