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
  // In a browser "box-none" works from a style sheet only, which animated views don't use.
  through: { pointerEvents: "box-none" },
});

/** What a portal's owner draws at the moment. */
function PortalContent({ store, fades }: { store: StoreApi<Content>; fades: boolean }) {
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

type Props = {
  isOpen: boolean;
  /** The back button, Escape, or a new address: the owner is to turn `isOpen` off. */
  onClose: () => void;
  band?: LayerBand;
  /** Else it comes and goes at once. */
  fades?: boolean;
  children: ReactNode;
};

/**
 * Draws its children in a layer of their own while `isOpen`, for components that own their open state. The
 * children see the contexts of the root and the theme of this place; other contexts must be provided again.
 */
export function LayerPortal({ isOpen, onClose, band = LAYER_BAND.dialog, fades = false, children }: Props) {
  const theme = useThemeSafe();
  const [store] = useState(() => createStore<Content>(() => ({ node: null })));
  const onLatestClose = useEffectEvent(onClose);

  useLayoutEffect(() => {
    if (isOpen) store.setState({ node: <ThemeContext value={theme}>{children}</ThemeContext> });
  }, [store, isOpen, theme, children]);

  useLayoutEffect(() => {
    if (!isOpen) return;
    let isOwners = false;
    const { id, closed } = openLayer({
      band,
      dismissible: false,
      keepsKeyboard: true,
      onBack: () => onLatestClose(),
      render: () => <PortalContent store={store} fades={fades} />,
    });
    void closed.then(() => {
      if (!isOwners) onLatestClose();
    });
    return () => {
      isOwners = true;
      void closeLayer(id, { reason: "hidden" });
    };
  }, [isOpen, band, fades, store]);

  return null;
}
