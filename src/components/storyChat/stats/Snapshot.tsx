/*
 * Draws one stat of the strip: icon, name, and a slot that shows either the bar with its value or
 * the amount of a change. `useStatMotion` turns the snapshot into what is visible at the moment,
 * and this component picks the slot's content by whether `change` is null. The bar is exported for
 * use outside the strip as well.
 */
import { type DimensionValue, StyleSheet, View } from "react-native";
import Animated, {
  FadeIn,
  FadeOut,
  LayoutAnimationConfig,
  LinearTransition,
  type SharedValue,
  useAnimatedStyle,
} from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { Skeleton } from "@/components/common/images/Skeleton";
import { getStatColor, StatIcon } from "@/components/endings/StatIcon";
import type { ParameterSnapshot } from "@/features/storyChat/records";
import { STAT_FALL_IMAGE_URL, STAT_RISE_IMAGE_URL } from "@/services/links/images";
import { useStatMotion } from "./useStatMotion";

export const STRIP_HEIGHT = 40;
const BAR_WIDTH = 40;
const BAR_HEIGHT = 6;
/** Width of the gradient at the end of the strip. */
export const FADE_WIDTH = 56;

/**
 * The skeleton has the bar's exact size, so the row does not shift when one replaces the other.
 */
const BAR_SHAPE = { width: BAR_WIDTH, height: BAR_HEIGHT, borderRadius: 9999 };

function StatSkeleton() {
  const { colors, isDark } = useColors();
  return (
    <Skeleton
      layout={[BAR_SHAPE]}
      boneColor={isDark ? colors.secondary : colors.border}
      highlightColor={colors.card}
    />
  );
}

type ProgressBarProps = {
  /** From 0 to 1. A shared value moves the bar without re-rendering. */
  progress: number | SharedValue<number>;
  width: DimensionValue;
  color?: string;
};

const barStyles = StyleSheet.create({
  track: { height: BAR_HEIGHT, borderRadius: 9999, backgroundColor: "#E5E5E5", overflow: "hidden" },
  fill: { height: BAR_HEIGHT },
});

export function ProgressBar({ progress, width, color = "#FF4432" }: ProgressBarProps) {
  // A shared value read here is tracked by the worklet, so the fill follows it on the UI thread. A
  // share outside 0 to 1 is clamped: 1.5 fills the track, and a negative one leaves it empty.
  const fill = useAnimatedStyle(() => {
    const value = typeof progress === "number" ? progress : progress.get();
    return { width: `${Math.min(1, Math.max(0, value)) * 100}%` };
  });
  return (
    <View style={[barStyles.track, { width }]}>
      <Animated.View style={[barStyles.fill, { backgroundColor: color }, fill]} />
    </View>
  );
}

/**
 * The sign is kept apart from the number so that a space can stand between them.
 */
const DIRECTIONS = {
  rise: { sign: "+", color: "brandStroke", picture: STAT_RISE_IMAGE_URL },
  fall: { sign: "-", color: "blue", picture: STAT_FALL_IMAGE_URL },
} as const;

function StatChange({ change }: { change: number }) {
  // A change of -3 picks `fall` and reads "- 3", as the amount is made absolute. Anything not
  // above zero counts as a fall, so "no change" has to arrive as null, which the caller filters
  // out.
  const { sign, color, picture } = DIRECTIONS[change > 0 ? "rise" : "fall"];
  return (
    <HStack alignItems="center" gap={4}>
      <Typo size="sm" weight="medium" fontColor={color}>
        {`${sign} ${Math.abs(change)}`}
      </Typo>
      <Image uri={picture} width={16} height={16} />
    </HStack>
  );
}

type Props = {
  snapshot: ParameterSnapshot;
  /** The new values are being calculated. */
  isLoading: boolean;
  /** Changes are shown later. */
  freeze?: boolean;
  animationEnabled?: boolean;
};

/**
 * Both contents of the slot use the same fade, so the old one leaves while the new one comes in.
 */
const FADE = { entering: FadeIn.duration(200), exiting: FadeOut.duration(200) };
const RESIZE = LinearTransition.duration(200);

/**
 * The minimum width holds the slot steady for short contents; longer ones widen it through the
 * layout transition.
 */
const styles = StyleSheet.create({
  value: { minWidth: 62, height: 20, justifyContent: "center" },
});

export function Snapshot({ snapshot, isLoading, freeze = false, animationEnabled = true }: Props) {
  // `name` is taken from the hook and not from the snapshot, so what is shown can lag behind the
  // new data while a change plays or is frozen.
  const { name, value, change, fraction } = useStatMotion({ snapshot, freeze, animationEnabled });
  // `skipEntering` stops the fades on first mount, while later swaps still play. The keys do the
  // swapping: a new name, or a move between "value" and "change", mounts a new view, which
  // triggers the entering and exiting animations.
  return (
    <LayoutAnimationConfig skipEntering>
      <HStack alignItems="center" gap={6}>
        <StatIcon iconUrl={snapshot.iconUrl} color={snapshot.colorHexCode} />
        <Animated.View key={name} entering={FadeIn} exiting={FadeOut}>
          <Typo size="xs" weight="semibold" numberOfLines={1}>
            {name}
          </Typo>
        </Animated.View>
        <Animated.View layout={RESIZE} style={styles.value}>
          {change === null ? (
            <Animated.View key="value" {...FADE}>
              <HStack alignItems="center" gap={6}>
                {isLoading ? (
                  <StatSkeleton />
                ) : (
                  <ProgressBar
                    progress={fraction}
                    width={BAR_WIDTH}
                    color={getStatColor(snapshot.colorHexCode)}
                  />
                )}
                {value === null ? (
                  <View />
                ) : (
                  <Typo size="xs" fontColor="lineGray2">
                    {value}
                  </Typo>
                )}
              </HStack>
            </Animated.View>
          ) : (
            <Animated.View key="change" {...FADE}>
              <StatChange change={change} />
            </Animated.View>
          )}
        </Animated.View>
      </HStack>
    </LayoutAnimationConfig>
  );
}
