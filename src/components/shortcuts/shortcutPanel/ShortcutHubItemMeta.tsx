/*
 * Draws one line of details for a hub shortcut: the author's picture and nickname, then a download
 * icon with the import count. It takes everything from the item and keeps no state.
 */
import Download from "lucide-react-native/icons/download";
import { StyleSheet } from "react-native";
import { Avatar } from "@/components/common/design/Avatar";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo, type TypoProps } from "@/components/common/design/Typo";
import type { ShortcutCommand } from "@/features/shortcuts/records";
import { formatNumberWithCommas } from "@/lib/formatNumber";

/**
 * The nickname may shrink, so a long one is cut off and the count beside it keeps its room.
 */
const styles = StyleSheet.create({ avatar: { width: 16, height: 16 }, nickname: { flexShrink: 1 } });
/**
 * Shared by the three texts, which keeps them on one line in the same size and colour.
 */
const text: TypoProps = { size: "xs", leading: "none", fontColor: "mutedForeground", numberOfLines: 1 };

/** Who shares a hub shortcut, and how many have taken it. */
export function ShortcutHubItemMeta({
  item: { nickname, profileImage, importCount },
}: {
  item: ShortcutCommand;
}) {
  // A missing or empty picture address selects the fallback avatar and leaves its source
  // undefined.
  const { colors } = useColors();
  return (
    <HStack alignItems="center" gap={4}>
      <Avatar
        type={profileImage ? "Image" : "Fallback"}
        source={profileImage ? { uri: profileImage } : undefined}
        style={styles.avatar}
      />
      <Typo {...text} style={styles.nickname}>
        {nickname}
      </Typo>
      <Typo {...text}>·</Typo>
      <Download width={12} height={12} color={colors.mutedForeground} />
      <Typo {...text}>{formatNumberWithCommas(importCount)}</Typo>
    </HStack>
  );
}
