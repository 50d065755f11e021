import { createContext, useEffect, useEffectEvent } from "react";
import { useLayer } from "@/components/common/layers/LayerContext";
import { type LayerEnd, patchLayer } from "@/components/common/layers/layersStore";
import { createContextHook } from "@/lib/createContextHook";

/** Starts an animation and resolves when it has ended. */
export type HideAnimation = (end: LayerEnd) => Promise<void> | undefined;

export type PopupContext = {
  /** Hides this popup, and never the one that follows it. */
  hide: () => Promise<unknown>;
  /** Runs before the popup goes away. Returns the function that takes it back. */
  addHideAnimation: (animation: HideAnimation) => () => void;
};

export const ExternalPopupContext = createContext<PopupContext | null>(null);

export const usePopupContext = createContextHook(
  ExternalPopupContext,
  "usePopupContext must be used inside a popup",
);

type Options = { enabled?: boolean; backHandler?: () => void };

/** The back button (Escape in a browser) hides the popup, or is swallowed; it never reaches the screen beneath. */
export function useHideOnAndroidBackPress({ enabled = true, backHandler }: Options = {}) {
  const { id } = useLayer();
  const onBack = useEffectEvent(() => backHandler?.());
  useEffect(() => patchLayer(id, { dismissible: enabled, onBack: () => onBack() }), [id, enabled]);
}
