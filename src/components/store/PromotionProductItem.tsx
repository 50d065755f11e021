/*
 * Renders an offer card with a countdown in its header, the pack's picture and prices, and a buy
 * button. The remaining time is read in two places on mount: the card uses it to decide whether
 * the button starts disabled, and the countdown uses it as the timer's duration. When the timer
 * runs out, `onExpire` sets the card's `disabled` state, which deactivates the button.
 */
import { Image } from "expo-image";
import Clock from "lucide-react-native/icons/clock";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { ThemedIcon } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import { useTimer } from "@/components/common/hooks/useTimer";
import type { PromotionDTO } from "@/features/wallet/records";
import { getCountdownParts, getRemainingSeconds } from "@/lib/dates";
import { formatNumberWithCommas } from "@/lib/formatNumber";

type PromotionCountdownProps = { expiresAt: string; onExpire: () => void };

/**
 * `row` lays out both the whole timer and each colon-and-box pair, so the gap of 2 is the same on
 * either side of a colon. The minimum width keeps narrow digits from shrinking a box below 24.
 */
const countdownStyles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 2 },
  box: {
    minWidth: 24,
    paddingVertical: 2,
    paddingHorizontal: 4,
    borderRadius: 4,
    alignItems: "center",
    backgroundColor: "rgba(0, 0, 0, 0.2)",
  },
});

/**
 * A changed `expiresAt` changes the key, so React discards the old `Countdown` with its saved
 * duration and mounts a new one. Without the key, the timer would keep the duration of the
 * previous deadline.
 */
const PromotionCountdown = ({ expiresAt, onExpire }: PromotionCountdownProps) => (
  <Countdown key={expiresAt} expiresAt={expiresAt} onExpire={onExpire} />
);

function Countdown({ expiresAt, onExpire }: PromotionCountdownProps) {
  // Seconds left at mount, kept for the life of this instance. The timer does the counting down,
  // so it needs the starting value and not one recomputed on each render.
  const [duration] = useState(() => getRemainingSeconds(expiresAt));
  const { timeLeft } = useTimer({ duration, timeUnit: "second", onExpire });
  // The boxes and the accessibility label use the same three parts, so they agree. `accessible`
  // groups the boxes into one element, which is announced by that label instead of number by
  // number.
  const { hours, minutes, seconds } = getCountdownParts(timeLeft);
  return (
    <View
      style={countdownStyles.row}
      accessible
      role="timer"
      accessibilityLabel={`${hours}시간 ${minutes}분 ${seconds}초 남음`}
    >
      {[hours, minutes, seconds].map((part, index) => (
        <View key={index} style={countdownStyles.row}>
          {index > 0 && (
            <Typo size="xs" weight="semibold" fontColor="whiteAllMode">
              :
            </Typo>
          )}
          <View style={countdownStyles.box}>
            <Typo size="xs" weight="semibold" fontColor="whiteAllMode">
              {part}
            </Typo>
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * `onPress` receives the `productId`, not the `promotionId`.
 */
type Props = { promotion: PromotionDTO; onPress: (productId: string) => void };

/**
 * `overflow` clips the coloured header to the card's rounded corners. A long title shrinks to
 * leave room for the clock, and `names` takes the free width, which pushes the prices to the right
 * edge.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: 12, overflow: "hidden" },
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: 16,
  },
  title: { flexShrink: 1 },
  time: { flexDirection: "row", alignItems: "center", gap: 6 },
  body: { padding: 12, gap: 12 },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  picture: { width: 78, height: 62 },
  names: { flex: 1, gap: 2 },
  prices: { alignItems: "flex-end", gap: 4 },
  before: { textDecorationLine: "line-through" },
  now: { flexDirection: "row", alignItems: "center", gap: 6 },
  pill: { paddingVertical: 2, paddingHorizontal: 6, borderRadius: 10 },
});

/** A limited offer with its countdown. Disappears when it expires. */
export function PromotionProductItem({ promotion, onPress }: Props) {
  const { productId, title, productName, imageUrl, bonusQuantity, expiresAt, buttonLabel } = promotion;
  const { colors } = useColors();
  // Covers an offer that has already run out at mount: the button is disabled from the first
  // render, without waiting for the timer. Afterwards the state changes in one direction, to true,
  // when `onExpire` fires.
  const [disabled, setDisabled] = useState(() => getRemainingSeconds(expiresAt) === 0);
  // The percentage is the promotion's own `discountRate`, not a result of the two prices, so
  // whoever supplies the promotion must keep the three consistent.
  return (
    <View style={[styles.card, { borderColor: colors.blue }]}>
      <View style={[styles.header, { backgroundColor: colors.blue }]}>
        <Typo size="sm" weight="semibold" fontColor="whiteAllMode" style={styles.title}>
          {title}
        </Typo>
        <View style={styles.time}>
          <ThemedIcon icon={Clock} size={16} color="whiteAllMode" />
          <PromotionCountdown expiresAt={expiresAt} onExpire={() => setDisabled(true)} />
        </View>
      </View>
      <View style={styles.body}>
        <View style={styles.row}>
          <Image source={imageUrl} contentFit="contain" style={styles.picture} />
          <View style={styles.names}>
            <Typo size="sm" weight="semibold">
              {productName}
            </Typo>
            <Typo size="sm" fontColor="brand">
              {`+${formatNumberWithCommas(bonusQuantity)}개 증정`}
            </Typo>
          </View>
          <View style={styles.prices}>
            <Typo size="xs" fontColor="mutedForeground" style={styles.before}>
              {`${formatNumberWithCommas(promotion.originalPrice)}원`}
            </Typo>
            <View style={styles.now}>
              <View style={[styles.pill, { backgroundColor: colors.brand }]}>
                <Typo size="xs" weight="semibold" fontColor="whiteAllMode">
                  {`${promotion.discountRate}%`}
                </Typo>
              </View>
              <Typo size="base" weight="semibold">
                {`${formatNumberWithCommas(promotion.discountedPrice)}원`}
              </Typo>
            </View>
          </View>
        </View>
        <Button
          fullWidth
          label={buttonLabel}
          disabled={disabled}
          loading={false}
          onPress={() => onPress(productId)}
        />
      </View>
    </View>
  );
}
