import { StyleSheet, View } from "react-native";
import Animated, { FadeIn, FadeOut, LayoutAnimationConfig, LinearTransition } from "react-native-reanimated";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { getStatColor, StatIcon } from "@/components/endings/StatIcon";
import type { ParameterSnapshot } from "@/features/storyChat/records";
import { ProgressBar } from "./ProgressBar";
import { StatBone } from "./StatBone";
import { StatChange } from "./StatChange";
import { BAR_WIDTH } from "./sizes";
import { useStatMotion } from "./useStatMotion";

type Props = {
  snapshot: ParameterSnapshot;
  /** The values are being worked out. */
  isLoading: boolean;
  /** Changes wait. */
  freeze?: boolean;
  animationEnabled?: boolean;
};

const FADE = { entering: FadeIn.duration(200), exiting: FadeOut.duration(200) };
const RESIZE = LinearTransition.duration(200);

const styles = StyleSheet.create({
  value: { minWidth: 62, height: 20, justifyContent: "center" },
});

/** One stat of the strip. */
export function Snapshot({ snapshot, isLoading, freeze = false, animationEnabled = true }: Props) {
  const { name, value, change, fraction } = useStatMotion({ snapshot, freeze, animationEnabled });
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
                  <StatBone />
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
