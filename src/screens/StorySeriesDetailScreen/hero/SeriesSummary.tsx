/*
 * Holds the text parts of the series header: the summary that lies on the image, and the
 * description that folds when it is long. The summary uses fixed light colours because its
 * background is the darkened image, while the description sits on the page and follows the theme.
 * Both take the series data as props; only the description keeps state, for its measured length
 * and whether it is unfolded.
 */
import Heart from "lucide-react-native/icons/heart";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Chip } from "@/components/common/design/Chip";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { darkTheme, ThemeContext, useTheme } from "@/components/common/design/theme/ThemeContext";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { SCREEN_PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import LinearGradient from "@/components/common/visuals/LinearGradient";
import type { StorySeries } from "@/features/series/records";
import { formatNumberWithMillion } from "@/lib/formatNumber";

/**
 * The chip is controlled: it shows `isSubscribed` as given and changes when the series data does,
 * not on the press itself.
 */
type SubscribeChipProps = { isSubscribed: boolean; onPress: () => void };

const subscribeChipStyles = StyleSheet.create({ row: { flexDirection: "row", marginTop: 4 } });

/** Uses fixed colours, since the header image is dark in both themes. */
const SubscribeChip = ({ isSubscribed, onPress }: SubscribeChipProps) => (
  <ThemeContext value={{ ...useTheme(), isDark: true, theme: darkTheme }}>
    <View style={subscribeChipStyles.row}>
      <Chip
        size="small"
        variant={isSubscribed ? "outline" : "primary"}
        label={isSubscribed ? "구독 중" : "구독"}
        aria-pressed={isSubscribed}
        onPress={onPress}
      />
    </View>
  </ThemeContext>
);

type SeriesSummaryProps = { detail: StorySeries; nickname?: string; onPressSubscribe?: () => void };

/**
 * `column` takes the width beside the cover, and `counts` wraps, so large numbers move to a second
 * row instead of being cut off.
 */
const styles = StyleSheet.create({
  // Keeps the texts readable on bright images.
  text: { textShadowColor: "#00000099", textShadowOffset: { width: 0, height: 1 }, textShadowRadius: 6 },
  column: { flex: 1, gap: 4 },
  counts: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 4 },
  likes: { flexDirection: "row", alignItems: "center", gap: 2 },
});

const Line = ({ children }: { children: string }) => (
  <Typo size="sm" leading="paragraph" fontColor="whiteAllMode" style={styles.text}>
    {children}
  </Typo>
);
/**
 * Hidden from screen readers, for which the dot has no meaning.
 */
const Separator = () => (
  <Typo size="xs" fontColor="whiteAllMode" aria-hidden>
    ·
  </Typo>
);

/** Name, creator and counts on the header image. */
export function SeriesSummary({ detail, nickname, onPressSubscribe }: SeriesSummaryProps) {
  // Stories and fan fictions count together, and a missing number counts as 0: 3 visible stories
  // and 2 fan fictions show as 5, and 3 with no fan fiction count as 3.
  const partCount = (detail.visibleStoryCount ?? 0) + (detail.seriesFanficCount ?? 0);
  // An undefined message count hides the entry along with its separator, whereas 0 is still shown.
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

/**
 * `showFanficSurface` takes away the line under the section.
 */
type SeriesDescriptionSectionProps = { description?: string | null; showFanficSurface: boolean };

/**
 * Serves as both the limit for being long and the height of the folded box, so folding never makes
 * the box taller than the text was.
 */
const FOLDED_HEIGHT = 104;
/**
 * Ends the folded text with an ellipsis; the maximum height alone could cut through the middle of
 * a line.
 */
const FOLDED_LINES = 4;

const descriptionSectionStyles = StyleSheet.create({
  section: { paddingHorizontal: SCREEN_PADDING_HORIZONTAL, paddingVertical: 20 },
  folded: { maxHeight: FOLDED_HEIGHT, overflow: "hidden" },
  fade: { position: "absolute", left: 0, right: 0, bottom: 0, height: 48, pointerEvents: "none" },
});

/** Clips long descriptions. */
export function SeriesDescriptionSection({ description, showFanficSurface }: SeriesDescriptionSectionProps) {
  const { colors } = useColors();
  // Starts as false so that the first layout measures the full text. Folding from the outset would
  // hide the real height.
  const [isLong, setIsLong] = useState(false);
  const [isExpanded, setIsExpanded] = useState(false);
  // Placed after the hooks, which have to run in the same order on every render, with or without a
  // description.
  if (!description) return null;
  // Short texts never fold, and their Pressable stays disabled and without a button role.
  const isFolded = isLong && !isExpanded;
  const line = !showFanficSurface && { borderBottomWidth: 1, borderBottomColor: colors.lineGray4 };
  return (
    <View style={[descriptionSectionStyles.section, line]}>
      <Pressable
        disabled={!isLong}
        {...(isLong && { role: "button", "aria-expanded": isExpanded })}
        style={isFolded && descriptionSectionStyles.folded}
        onPress={() => setIsExpanded(!isExpanded)}
        onLayout={({ nativeEvent }) => {
          // A text 160 high passes the limit of 104 and folds. The folded box then measures at
          // most 104, so this sets true only; resetting it from that second layout would unfold
          // the text again and start a loop.
          if (nativeEvent.layout.height > FOLDED_HEIGHT) setIsLong(true);
        }}
      >
        <Typo numberOfLines={isFolded ? FOLDED_LINES : undefined}>{description}</Typo>
        {isFolded && (
          <LinearGradient
            colors={[`${colors.background}00`, `${colors.background}CC`]}
            style={descriptionSectionStyles.fade}
          />
        )}
      </Pressable>
    </View>
  );
}
