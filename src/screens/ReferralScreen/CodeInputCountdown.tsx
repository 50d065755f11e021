/*
 * Shows the time left until a given moment as hours, minutes and seconds in separate boxes. The
 * moment is turned into a number of seconds once, when the component mounts, and the timer counts
 * down from there. The exported wrapper uses the moment as a key, so a new one brings a fresh
 * mount and a fresh count.
 */
import Clock from "lucide-react-native/icons/clock";
import { Fragment, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { useTimer } from "@/components/common/hooks/useTimer";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { getCountdownParts, getRemainingSeconds } from "@/lib/dates";

/**
 * onExpire may be left out when the countdown is there only to be looked at, as on the card for an
 * expired code.
 */
type Props = { expiresAt: string; onExpire?: () => void };

const styles = StyleSheet.create({
  card: {
    alignSelf: "stretch",
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    padding: 12,
    borderRadius: 12,
  },
  part: { width: 30, height: 30, borderRadius: 6, alignItems: "center", justifyContent: "center" },
});

function Countdown({ expiresAt, onExpire }: Props) {
  const { colors } = useColors();
  // The lazy initializer runs once per mount. Worked out on each render, the duration would shrink
  // while the timer is already counting it down.
  const [duration] = useState(() => getRemainingSeconds(expiresAt));
  const { timeLeft } = useTimer({ duration, timeUnit: "second", onExpire });
  // The names serve as keys below. Object.entries keeps this order, and each part except hours
  // gets a colon before it, so the values read hours : minutes : seconds.
  const { hours, minutes, seconds } = getCountdownParts(timeLeft);
  return (
    <View role="timer" style={[styles.card, { backgroundColor: colors.card }]}>
      <HStack gap={4} alignItems="center">
        <ThemedIcon width={16} color="lineGray2">
          <Clock />
        </ThemedIcon>
        <Typo size="sm" fontColor="lineGray1">
          코드 입력 가능 시간
        </Typo>
      </HStack>
      <HStack gap={4} alignItems="center">
        {Object.entries({ hours, minutes, seconds }).map(([unit, value]) => (
          <Fragment key={unit}>
            {unit !== "hours" && (
              <Typo size="lg" weight="semibold" fontColor="brand">
                :
              </Typo>
            )}
            <View style={[styles.part, { backgroundColor: colors.brandForeground }]}>
              <Typo size="lg" leading="none" weight="semibold" fontColor="brand">
                {value}
              </Typo>
            </View>
          </Fragment>
        ))}
      </HStack>
    </View>
  );
}

/** Remounts to restart the timer when `expiresAt` changes. */
export const CodeInputCountdown = (props: Props) => <Countdown key={props.expiresAt} {...props} />;
