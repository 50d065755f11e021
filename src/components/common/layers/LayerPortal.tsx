import { type ReactNode, useEffectEvent, useLayoutEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { createStore, type StoreApi, useStore } from "zustand";
import { ThemeContext, useThemeSafe } from "@/components/common/design/theme/ThemeContext";
import { layout } from "@/components/common/layouts/layout";
import { useLayer } from "./LayerContext";
import { closeLayer, DOUBLE_TAP_MS, LAYER_BAND, type LayerBand, openLayer, removeLayer } from "./layersStore";

type Content = { node: ReactNode };

const styles = StyleSheet.create({
  // On the web, "box-none" works in style sheets only, not in animated styles.
  through: { pointerEvents: "box-none" },
});

function PortalContent({ store, fades }: { store: StoreApi<Content>; fades: boolean }) {
  const { id, phase } = useLayer();
  const opacity = useSharedValue(fades ? 0 : 1);
  const animated = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  const isOpen = phase === "open";

  useLayoutEffect(() => {
    const remove = () => removeLayer(id);
    if (!fades) {
      // Keeps the second tap of a double tap from the content below.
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

type Props = {
  isOpen: boolean;
  /** Called on the back button, Escape and navigation. The owner sets `isOpen` to false. */
  onClose: () => void;
  band?: LayerBand;
  fades?: boolean;
  children: ReactNode;
};

/** Renders its children in a layer while `isOpen`. They get this place's theme, but no other context. */
export function LayerPortal({ isOpen, onClose, band = LAYER_BAND.dialog, fades = false, children }: Props) {
  const theme = useThemeSafe();
  const [store] = useState(() => createStore<Content>(() => ({ node: null })));
  const onLatestClose = useEffectEvent(onClose);

  useLayoutEffect(() => {
    if (isOpen) store.setState({ node: <ThemeContext value={theme}>{children}</ThemeContext> });
  }, [store, isOpen, theme, children]);

  useLayoutEffect(() => {
    if (!isOpen) return;
    let isClosedByOwner = false;
    const { id, closed } = openLayer({
      band,
      dismissible: false,
      keepsKeyboard: true,
      onBack: () => onLatestClose(),
      render: () => <PortalContent store={store} fades={fades} />,
    });
    void closed.then(() => {
      if (!isClosedByOwner) onLatestClose();
    });
    return () => {
      isClosedByOwner = true;
      void closeLayer(id, { reason: "hidden" });
    };
  }, [isOpen, band, fades, store]);

  return null;
}
