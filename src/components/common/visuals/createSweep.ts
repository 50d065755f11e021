import { type CSSAnimationProperties, cubicBezier } from "react-native-reanimated";

type Offset = number | `${number}%`;

const easeIn = cubicBezier(0.42, 0, 1, 1);
const easeOut = cubicBezier(0, 0, 0.58, 1);

/** Moves a light band across its box again and again, away from the app's logic thread. */
export const createSweep = (from: Offset, middle: Offset, to: Offset, duration: number) =>
  ({
    animationName: {
      from: { transform: [{ translateX: from }], animationTimingFunction: easeIn },
      "50%": { transform: [{ translateX: middle }], animationTimingFunction: easeOut },
      to: { transform: [{ translateX: to }] },
    },
    animationDuration: duration,
    animationIterationCount: "infinite",
  }) satisfies CSSAnimationProperties;
