/*
 * Default timing for popup animations: 300 ms, played even under reduced motion.
 */
import { Easing, ReduceMotion, type WithTimingConfig } from "react-native-reanimated";

export const DEFAULT_WITH_TIMING_CONFIG: WithTimingConfig = {
  duration: 300,
  easing: Easing.bezier(0.25, 0.1, 0.25, 1),
  reduceMotion: ReduceMotion.Never,
};
