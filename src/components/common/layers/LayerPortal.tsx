import { type ReactNode, useEffectEvent, useLayoutEffect, useState } from "react";
import { createStore } from "zustand";
import { ThemeContext, useThemeSafe } from "@/components/common/design/theme/ThemeContext";
import { closeLayer, LAYER_BAND, type LayerBand, openLayer } from "./layersStore";
import { type Content, PortalContent } from "./PortalContent";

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
