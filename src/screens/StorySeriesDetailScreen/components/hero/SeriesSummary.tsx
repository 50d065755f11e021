/*
 * Lays out the words of a series' hero: name, author, part count, plays, likes and, if the caller
 * wants it, a subscribe chip. It keeps no state; everything comes from the series record and the
 * props, and parts with no value are left out.
 */
import Heart from "lucide-react-native/icons/heart";
import { StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import type { StorySeries } from "@/features/series/records";
import { formatNumberWithMillion } from "@/lib/formatNumber";
import { SubscribeChip } from "./SubscribeChip";

/**
 * Without onPressSubscribe the chip is not drawn at all, and an empty nickname drops the author
 * line.
 */
type Props = { detail: StorySeries; nickname?: string; onPressSubscribe?: () => void };

const styles = StyleSheet.create({
  // Pictures may be pale where the words begin.
  text: { textShadowColor: "#00000099", textShadowOffset: { width: 0, height: 1 }, textShadowRadius: 6 },
  column: { flex: 1, gap: 4 },
  counts: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 4 },
  likes: { flexDirection: "row", alignItems: "center", gap: 2 },
});

/**
 * The child is typed as one string, so callers build the whole line in a template instead of
 * mixing text and values.
 */
const Line = ({ children }: { children: string }) => (
  <Typo size="sm" leading="paragraph" fontColor="whiteAllMode" style={styles.text}>
    {children}
  </Typo>
);
/**
 * Hidden from screen readers, which would otherwise stop at a bare dot between the numbers.
 */
const Separator = () => (
  <Typo size="xs" fontColor="whiteAllMode" aria-hidden>
    ·
  </Typo>
);

/** A series' name, author and numbers, over its picture. */
export function SeriesSummary({ detail, nickname, onPressSubscribe }: Props) {
  // A missing count is taken as 0: 5 visible stories with no fanfic count make 5 parts, and with 2
  // fanfics they make 7.
  const partCount = (detail.visibleStoryCount ?? 0) + (detail.seriesFanficCount ?? 0);
  // An undefined totalMessageCount drops its line together with the separator before it, while 0
  // is still shown. The heart and like count form one accessible element with one label.
  const { totalMessageCount, likeCount, isSubscribed } = detail;
  return (
    <View style={styles.column}>
      <Typo
        accessibilityRole="header"
        size="lg"
        weight="medium"
        leading="paragraph"
        fontColor="whiteAllMode"
        numberOfLines={2}
        style={styles.text}
      >
        {detail.name}
      </Typo>
      {nickname ? <Line>{`by. ${nickname}`}</Line> : null}
      <View style={styles.counts}>
        <Line>{`${partCount}부작`}</Line>
        {totalMessageCount !== undefined && (
          <>
            <Separator />
            <Line>{`총 플레이 ${formatNumberWithMillion(totalMessageCount)}`}</Line>
          </>
        )}
        <Separator />
        <View style={styles.likes} accessible aria-label={`좋아요 ${formatNumberWithMillion(likeCount)}`}>
          <ThemedIcon width={12} color="whiteAllMode">
            <Heart />
          </ThemedIcon>
          <Line>{formatNumberWithMillion(likeCount)}</Line>
        </View>
      </View>
      {onPressSubscribe && <SubscribeChip isSubscribed={isSubscribed} onPress={onPressSubscribe} />}
    </View>
  );
}
