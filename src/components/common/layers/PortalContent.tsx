import { type ReactNode, useLayoutEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { type StoreApi, useStore } from "zustand";
import { layout } from "@/components/common/layouts/layout";
import { useLayer } from "./LayerContext";
import { DOUBLE_TAP_MS, removeLayer } from "./layersStore";

export type Content = { node: ReactNode };

const styles = StyleSheet.create({
  // In a browser "box-none" works from a style sheet only, which animated views don't use.
  through: { pointerEvents: "box-none" },
});

/** What a portal's owner draws at the moment. */
export function PortalContent({ store, fades }: { store: StoreApi<Content>; fades: boolean }) {
  const { id, phase } = useLayer();
  const opacity = useSharedValue(fades ? 0 : 1);
  const animated = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  const isOpen = phase === "open";

  useLayoutEffect(() => {
    const remove = () => removeLayer(id);
    if (!fades) {
      // Until then the host keeps the second tap of a double tap from what lies beneath.
      if (!isOpen) setTimeout(remove, DOUBLE_TAP_MS);
      return;
    }
    opacity.set(
      withTiming(isOpen ? 1 : 0, undefined, () => {
        "worklet";
        if (!isOpen) scheduleOnRN(remove);
      }),
    );
  }, [id, isOpen, fades, opacity]);

  const node = useStore(store, (content) => content.node);
  if (!fades) return <View style={[layout.absoluteFill, styles.through]}>{isOpen && node}</View>;
  return <Animated.View style={[layout.absoluteFill, animated]}>{node}</Animated.View>;
}
