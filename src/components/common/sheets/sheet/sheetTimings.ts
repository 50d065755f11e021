import { Easing } from "react-native-reanimated";

const easing = Easing.bezier(0.25, 0.1, 0.25, 1);

export const SHEET_TIMINGS = {
  moving: { duration: 300, easing },
  closing: { duration: 220, easing },
  /** Swiped away: it leaves at about the finger's speed. */
  flung: { duration: 200, easing: Easing.out(Easing.quad) },
  /** Let go between two stops. */
  settling: { mass: 1, stiffness: 320, damping: 36, overshootClamping: true, energyThreshold: 1e-5 },
};
