import { createContext, useEffect, useEffectEvent } from "react";
import { useLayer } from "@/components/common/layers/LayerContext";
import { type LayerEnd, patchLayer } from "@/components/common/layers/layersStore";
import { createContextHook } from "@/lib/createContextHook";

export type HideAnimation = (end: LayerEnd) => Promise<void> | undefined;

export type PopupContext = {
  /** Hides this popup only. */
  hide: () => Promise<unknown>;
  /** Runs before the popup is removed. Returns a cleanup function. */
  addHideAnimation: (animation: HideAnimation) => () => void;
};

export const ExternalPopupContext = createContext<PopupContext | null>(null);

export const usePopupContext = createContextHook(
  ExternalPopupContext,
  "usePopupContext must be used inside a popup",
);

type Options = { enabled?: boolean; backHandler?: () => void };

/** Hides the popup on a back press or Escape, or ignores the press when disabled. */
export function useHideOnAndroidBackPress({ enabled = true, backHandler }: Options = {}) {
  const { id } = useLayer();
  const onBack = useEffectEvent(() => backHandler?.());
  useEffect(() => patchLayer(id, { dismissible: enabled, onBack: () => onBack() }), [id, enabled]);
}
