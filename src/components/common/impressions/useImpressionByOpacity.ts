/*
 * Watches an animated opacity and counts an impression each time it rises above 0.5.
 */
import { useRef } from "react";
import { type SharedValue, useAnimatedReaction } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { uuid } from "@/lib/uuid";

/** Reports an impression on each fade-in. Later presses use its id. */
export function useImpressionByOpacity(
  opacity: SharedValue<number>,
  logImpression: (impressionId: string) => void,
) {
  const lastId = useRef<string>(undefined);
  const see = () => {
    lastId.current = uuid();
    logImpression(lastId.current);
  };
  useAnimatedReaction(
    () => opacity.get() > 0.5,
    (isSeen, wasSeen) => {
      // The reaction runs on the UI thread, so see is scheduled on the JS thread. On the first run
      // wasSeen is null, so starting visible counts too.
      if (isSeen && !wasSeen) scheduleOnRN(see);
    },
  );
  return lastId;
}
