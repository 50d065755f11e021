import { use } from "react";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { LayerContext } from "./LayerContext";
import { getTopLayer, LAYER_BAND, useLayersStore } from "./layersStore";

/** Whether no other screen and no layer lies over the caller. Toasts cover nothing, and nothing covers them. */
export function useIsInFront(): boolean {
  const layer = use(LayerContext);
  const isScreenFocused = useIsScreenFocused();
  const isOnTop = useLayersStore(({ layers }) => getTopLayer(layers)?.id === layer?.id);
  return isScreenFocused && (isOnTop || layer?.band === LAYER_BAND.toast);
}
