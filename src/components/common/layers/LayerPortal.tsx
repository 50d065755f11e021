import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useState } from "react";
import { createStore, type StoreApi, useStore } from "zustand";
import { ThemeContext, useThemeSafe } from "@/components/common/design/theme/ThemeContext";
import { useLayer } from "./LayerContext";
import { closeLayer, LAYER_BAND, type LayerBand, openLayer, removeLayer } from "./layersStore";

type Content = { node: ReactNode };

function PortalContent({ store }: { store: StoreApi<Content> }) {
  const { id, phase } = useLayer();
  useEffect(() => {
    if (phase === "closing") removeLayer(id);
  }, [id, phase]);
  return useStore(store, ({ node }) => node);
}

type Props = {
  isOpen: boolean;
  /** The back button, Escape, or a new address: the owner is to turn `isOpen` off. */
  onClose: () => void;
  band?: LayerBand;
  children: ReactNode;
};

/**
 * Draws its children in a layer of their own while `isOpen`, for components that own their open state. The
 * children see the contexts of the root and the theme of this place; other contexts must be provided again.
 */
export function LayerPortal({ isOpen, onClose, band = LAYER_BAND.dialog, children }: Props) {
  const theme = useThemeSafe();
  const [store] = useState(() => createStore<Content>(() => ({ node: null })));
  const onLatestClose = useEffectEvent(onClose);

  useLayoutEffect(() => {
    store.setState({ node: isOpen ? <ThemeContext value={theme}>{children}</ThemeContext> : null });
  }, [store, isOpen, theme, children]);

  useLayoutEffect(() => {
    if (!isOpen) return;
    let isOwners = false;
    const { id, closed } = openLayer({
      band,
      dismissible: false,
      keepsKeyboard: true,
      onBack: () => onLatestClose(),
      render: () => <PortalContent store={store} />,
    });
    void closed.then(() => {
      if (!isOwners) onLatestClose();
    });
    return () => {
      isOwners = true;
      void closeLayer(id, { reason: "hidden" });
      removeLayer(id);
    };
  }, [isOpen, band, store]);

  return null;
}
