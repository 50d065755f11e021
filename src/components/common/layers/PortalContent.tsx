import { type ReactNode, useLayoutEffect } from "react";
import { StyleSheet } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { type StoreApi, useStore } from "zustand";
import { useLayer } from "./LayerContext";
import { removeLayer } from "./layersStore";

export type Content = { node: ReactNode };

const styles = StyleSheet.create({
  fill: { position: "absolute", top: 0, right: 0, bottom: 0, left: 0, pointerEvents: "box-none" },
});

/** What a portal's owner draws at the moment. */
export function PortalContent({ store, fades }: { store: StoreApi<Content>; fades: boolean }) {
  const { id, phase } = useLayer();
  const opacity = useSharedValue(fades ? 0 : 1);
  const animated = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  useLayoutEffect(() => {
    if (phase === "closing" && !fades) return removeLayer(id);
    if (!fades) return;
    const remove = () => removeLayer(id);
    const isOpen = phase === "open";
    opacity.set(
      withTiming(isOpen ? 1 : 0, undefined, () => {
        "worklet";
        if (!isOpen) scheduleOnRN(remove);
      }),
    );
  }, [id, phase, fades, opacity]);

  return <Animated.View style={[styles.fill, animated]}>{useStore(store, ({ node }) => node)}</Animated.View>;
}
