/*
 * Shows the time left until a deadline as three boxed numbers separated by colons. The outer
 * component keys the inner one by the deadline, so a new `expiresAt` remounts it with a fresh
 * timer. The inner one works out the remaining seconds once, hands them to `useTimer` and splits
 * the `timeLeft` it gets back for display.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { useTimer } from "@/components/common/hooks/useTimer";
import { getCountdownParts, getRemainingSeconds } from "@/lib/countdown";

type Props = { expiresAt: string; onExpire: () => void };

const styles = StyleSheet.create({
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

/** Hours, minutes and seconds until an offer ends. */
export const PromotionCountdown = ({ expiresAt, onExpire }: Props) => (
  <Countdown key={expiresAt} expiresAt={expiresAt} onExpire={onExpire} />
);

function Countdown({ expiresAt, onExpire }: Props) {
  // The initialiser runs on mount and the value then stays fixed, so re-renders don't hand the
  // timer a shrinking duration.
  const [duration] = useState(() => getRemainingSeconds(expiresAt));
  const { timeLeft } = useTimer({ duration, timeUnit: "second", onExpire });
  const { hours, minutes, seconds } = getCountdownParts(timeLeft);
  return (
    <View
      style={styles.row}
      accessible
      role="timer"
      accessibilityLabel={`${hours}시간 ${minutes}분 ${seconds}초 남음`}
    >
      {[hours, minutes, seconds].map((part, index) => (
        <View key={index} style={styles.row}>
          {index > 0 && (
            <Typo size="xs" weight="semibold" fontColor="whiteAllMode">
              :
            </Typo>
          )}
          <View style={styles.box}>
            <Typo size="xs" weight="semibold" fontColor="whiteAllMode">
              {part}
            </Typo>
          </View>
        </View>
      ))}
    </View>
  );
}
