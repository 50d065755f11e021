import { type SharedValue, type WithTimingConfig, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";

/** Resolves when the value has arrived, or when another animation has taken over. */
export const animateTo = (value: SharedValue<number>, target: number, config: WithTimingConfig) =>
  new Promise<void>((resolve) => {
    const finish = () => resolve();
    value.value = withTiming(target, config, () => {
      "worklet";
      scheduleOnRN(finish);
    });
  });
