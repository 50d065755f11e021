import { useLayoutEffect, useState, useSyncExternalStore } from "react";
import { type GestureResponderEvent, View } from "react-native";
import { navigationRef } from "@/services/navigation/navigationRef";

const DOUBLE_TAP_MS = 300;
/** How long a busy phone may take to draw what a tap has opened. */
const DRAWING_MS = 1000;
const RADIUS = 32;

let lastTap = { x: 0, y: 0, at: 0 };

/** For the view around everything, which hears of each touch first and leaves it to others. */
export function noteTap({ nativeEvent: { pageX, pageY } }: GestureResponderEvent): false {
  lastTap = { x: pageX, y: pageY, at: Date.now() };
  return false;
}

const useScreenKey = () =>
  useSyncExternalStore(
    (onChange) => navigationRef.addListener("state", onChange),
    () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined),
  );

/**
 * When a layer or a screen has come or gone, the second tap of a double tap would land on something the reader
 * hasn't seen yet. For a moment it meets this instead, at the place of the first.
 */
export function SecondTapShield({ topId }: { topId: number }) {
  const [tap, setTap] = useState<typeof lastTap>();
  const screenKey = useScreenKey();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of what lies on top counts
  useLayoutEffect(() => {
    if (Date.now() - lastTap.at > DRAWING_MS) return setTap(undefined);
    setTap(lastTap);
    const timer = setTimeout(() => setTap(undefined), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [topId, screenKey]);

  if (!tap) return null;
  const box = { left: tap.x - RADIUS, top: tap.y - RADIUS, width: 2 * RADIUS, height: 2 * RADIUS };
  return <View collapsable={false} style={[{ position: "absolute" }, box]} />;
}
