/*
 * Draws one line with a story's message count, a dot and the creator's nickname, followed by an
 * icon if the creator is certified. The name is built first and then placed in a link or a plain
 * view, depending on whether `onPress` was passed.
 */
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { CertifiedCreatorIcon } from "@/components/common/icons/appIcons";
import type { Story } from "@/features/content/records";
import { formatNumberWithMillion } from "@/lib/formatNumber";

type Props = {
  /**
   * Accepts part of a story, even one without a creator; the nickname then falls back to an empty
   * string.
   */
  character: { totalMessageCount?: number; creator?: Partial<Story["creator"]> };
  showCreatorInfo?: boolean;
  /** Opens the author. */
  onPress?: () => void;
};

/**
 * The row, the text lines and the icon share this height. The dot's margins follow from it: (14 -
 * 1) / 2 = 6.5 on each side.
 */
const HEIGHT = 14;
/** Whoever misses it opens the story. */
const HIT_SLOP = { top: 5, bottom: 5 };

/**
 * `creator` fills the rest of the row, and `text` can shrink within it. A long nickname is
 * therefore cut off while the icon beside it stays whole.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", height: HEIGHT },
  text: { flexShrink: 1, lineHeight: HEIGHT },
  // With its margins as wide as the line is high.
  dot: { width: 1, height: 1, flexShrink: 0, marginHorizontal: (HEIGHT - 1) / 2 },
  creator: { flex: 1, flexDirection: "row", alignItems: "center", gap: 2 },
  icon: { flexShrink: 0 },
});

/** How much a story is played, and by whom it is. */
export function CharacterCardMeta({
  character: { totalMessageCount, creator },
  showCreatorInfo = true,
  onPress,
}: Props) {
  const { colors } = useColors();
  const author = (
    <>
      <Typo size="xs" leading="none" fontColor="mutedForeground" numberOfLines={1} style={styles.text}>
        {creator?.nickname ?? ""}
      </Typo>
      {creator?.isCertifiedCreator && (
        <CertifiedCreatorIcon width={HEIGHT} height={HEIGHT} color={colors.brand} style={styles.icon} />
      )}
    </>
  );
  // `showCreatorInfo` governs the dot and the name together, so no separator is left behind a lone
  // count.
  return (
    <View style={styles.row}>
      <Typo size="xs" leading="none" fontColor="mutedForeground" numberOfLines={1} style={styles.text}>
        {formatNumberWithMillion(totalMessageCount)}
      </Typo>
      {showCreatorInfo && <View style={[styles.dot, { backgroundColor: colors.lineGray2 }]} />}
      {showCreatorInfo &&
        (onPress ? (
          <Pressable
            role="link"
            // The story's page links to the author, too.
            tabIndex={-1}
            hitSlop={HIT_SLOP}
            style={styles.creator}
            onPress={onPress}
          >
            {author}
          </Pressable>
        ) : (
          <View style={styles.creator}>{author}</View>
        ))}
    </View>
  );
}
