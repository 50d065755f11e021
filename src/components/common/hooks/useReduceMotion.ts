import { useEffect, useState } from "react";
import { AccessibilityInfo } from "react-native";

const SIGNS = {
  reduceMotionChanged: () => AccessibilityInfo.isReduceMotionEnabled(),
  screenReaderChanged: () => AccessibilityInfo.isScreenReaderEnabled(),
};

/** Whether to stop automatic animations: reduced motion is on, or a screen reader. */
export function useReduceMotion(): boolean {
  const [reasons, setReasons] = useState({ reduceMotionChanged: false, screenReaderChanged: false });

  useEffect(() => {
    const subscriptions = (["reduceMotionChanged", "screenReaderChanged"] as const).map((sign) => {
      const set = (isOn: boolean) => setReasons((last) => ({ ...last, [sign]: isOn }));
      void SIGNS[sign]().then(set);
      return AccessibilityInfo.addEventListener(sign, set);
    });
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  return reasons.reduceMotionChanged || reasons.screenReaderChanged;
}
