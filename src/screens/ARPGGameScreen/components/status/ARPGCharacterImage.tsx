/*
 * Draws a portrait inside a circular experience gauge, with a level badge, a dot for updates and a
 * tint that depends on health. Experience becomes a percentage, a shared value eases towards it,
 * and animated props turn that value into a dash offset on the ring. The animation hook is
 * exported so that other gauges can move in the same way.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  BounceIn,
  Easing,
  type EasingFunction,
  useAnimatedProps,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { Circle, Svg } from "react-native-svg";
import { ARPGBadge } from "@/components/arpg/ARPGBadge";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Image } from "@/components/common/images/Image";
import { getColorWithOpacity } from "@/components/common/visuals/LinearGradient";

/** Shared value that animates to each new target. */
export function useAnimatedPercentage(target: number, duration: number, easing: EasingFunction) {
  // Starts at the first target, so a gauge appears at its value on mount and moves on later
  // changes.
  const value = useSharedValue(target);
  // The easing function is a dependency: pass a stable reference, or each render restarts the
  // animation.
  useEffect(() => {
    value.set(withTiming(target, { duration, easing }));
  }, [value, target, duration, easing]);
  return value;
}

const updateNotiBadgeStyles = StyleSheet.create({
  dot: { position: "absolute", top: 0, right: 0, width: 8, height: 8, borderRadius: 4 },
});

function ARPGCharacterUpdateNotiBadge({ isVisible }: { isVisible: boolean }) {
  const { colors } = useColors();
  // Stays below the hook, which must run on every render. Unmounting the dot lets the bounce play
  // again when it returns.
  if (!isVisible) return null;
  return (
    <Animated.View
      entering={BounceIn}
      style={[updateNotiBadgeStyles.dot, { backgroundColor: colors.brandStroke }]}
    />
  );
}

type Props = {
  currentExp: number;
  maxExp: number;
  currentHp: number;
  maxHp: number;
  level?: number;
  updated: boolean;
  characterImage?: string;
};

const SIZE = 72;
const PORTRAIT_SIZE = 60;
/**
 * Circumference for the ring's radius of 33, about 207.3; change both together.
 */
const LENGTH = 2 * Math.PI * 33;
/**
 * The arc spans 300 of 360 degrees, about 172.8 long. The ring's rotation starts it at 120
 * degrees, so it ends at 60 and the gap is centred on the bottom.
 */
const ARC = (LENGTH * 300) / 360;
const TRACK_COLOR = "#42413D";
const EASE_OUT = Easing.out(Easing.cubic);
/** The ring has a gap at the bottom for the level. */
const RING = {
  cx: SIZE / 2,
  cy: SIZE / 2,
  r: 33,
  strokeWidth: 3,
  strokeLinecap: "round",
  strokeDasharray: [ARC, LENGTH],
  fill: "none",
  transform: `rotate(120 ${SIZE / 2} ${SIZE / 2})`,
} as const;

const AnimatedCircle = Animated.createAnimatedComponent(Circle);
const styles = StyleSheet.create({
  frame: { width: SIZE, height: SIZE, alignItems: "center", justifyContent: "center" },
  ring: { position: "absolute" },
  tint: {
    position: "absolute",
    width: PORTRAIT_SIZE,
    height: PORTRAIT_SIZE,
    borderRadius: PORTRAIT_SIZE / 2,
  },
  level: { position: "absolute", bottom: -2, left: -10, right: -10, alignItems: "center" },
});

/** Portrait in a ring of experience points, tinted at low health. */
export function ARPGCharacterImage({
  currentExp,
  maxExp,
  currentHp,
  maxHp,
  level,
  updated,
  characterImage,
}: Props) {
  const { colors } = useColors();
  // A maximum of 0 gives an empty ring instead of a division by zero, and a surplus stops at a
  // full one: 750 of 1000 gives 75, 1200 of 1000 gives 100.
  const experience = maxExp ? Math.min(100, (currentExp / maxExp) * 100) : 0;
  const percentage = useAnimatedPercentage(experience, 1500, EASE_OUT);
  const arc = useAnimatedProps(() => {
    // At 75 per cent the share is 0.75, so the dash shifts back by a quarter of the arc, about
    // 43.2.
    const share = percentage.get() / 100;
    // Hide the empty arc: its round caps would leave a dot.
    return { strokeDashoffset: ARC * (1 - share), strokeOpacity: share > 0 ? 1 : 0 };
  });
  // The limit is exclusive: 29 of 100 counts as hurt, 30 of 100 does not.
  const isHurt = (currentHp / maxHp) * 100 < 30;
  // Zero health is tested first because it would usually pass the hurt test too and get the wrong
  // colour. Without either condition the result is false and no overlay is drawn.
  const tint =
    currentHp <= 0
      ? getColorWithOpacity(colors.lineGray3, 0.7)
      : isHurt && getColorWithOpacity(colors.brandStroke, 0.5);

  return (
    <View style={styles.frame}>
      <Svg width={SIZE} height={SIZE} style={styles.ring}>
        <Circle {...RING} stroke={TRACK_COLOR} />
        <AnimatedCircle {...RING} stroke={colors.yellowStroke} animatedProps={arc} />
      </Svg>
      <Image
        uri={characterImage}
        width={PORTRAIT_SIZE}
        height={PORTRAIT_SIZE}
        borderRadius={PORTRAIT_SIZE / 2}
      />
      {tint && <View style={[styles.tint, { backgroundColor: tint }]} />}
      <ARPGCharacterUpdateNotiBadge isVisible={updated} />
      <View style={styles.level}>
        <ARPGBadge type="secondary" colorType="gray" label={`LV. ${level ?? ""}`} />
      </View>
    </View>
  );
}
