import { useLayoutEffect, useState } from "react";
import { type GestureResponderEvent, View } from "react-native";

const DOUBLE_TAP_MS = 300;
const RADIUS = 32;

let lastTap = { x: 0, y: 0, at: 0 };

/** For the view around everything, which hears of each touch first and leaves it to others. */
export function noteTap({ nativeEvent: { pageX, pageY } }: GestureResponderEvent): false {
  lastTap = { x: pageX, y: pageY, at: Date.now() };
  return false;
}

/**
 * When a layer has come or gone, the second tap of a double tap would land on something the reader hasn't seen
 * yet. For a moment it meets this instead, at the place of the first.
 */
export function SecondTapShield({ topId }: { topId: number }) {
  const [tap, setTap] = useState<typeof lastTap>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the top layer counts
  useLayoutEffect(() => {
    const msLeft = lastTap.at + DOUBLE_TAP_MS - Date.now();
    if (msLeft <= 0) return;
    setTap(lastTap);
    const timer = setTimeout(() => setTap(undefined), msLeft);
    return () => clearTimeout(timer);
  }, [topId]);

  if (!tap) return null;
  const box = { left: tap.x - RADIUS, top: tap.y - RADIUS, width: 2 * RADIUS, height: 2 * RADIUS };
  return <View collapsable={false} style={[{ position: "absolute" }, box]} />;
}
