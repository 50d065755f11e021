import { createContext, useMemo } from "react";
import { Platform } from "react-native";
import { createContextHook } from "@/lib/createContextHook";
import { closeLayer, type Layer, patchLayer } from "./layersStore";

export const LayerContext = createContext<Layer | null>(null);

const useLayerRecord = createContextHook(LayerContext, "useLayer must be used inside a layer");

/** Inside a layer: closes this layer and no other. */
export function useLayer<Value = unknown>() {
  const { id, phase, isBusy = false } = useLayerRecord();
  return useMemo(
    () => ({
      id,
      phase,
      isBusy,
      close: (value?: Value) => closeLayer(id, { reason: "value", value }),
      /** While busy, the layer stays: nothing but `close` ends it. */
      setBusy: (busy: boolean) => patchLayer(id, { isBusy: busy }),
    }),
    [id, phase, isBusy],
  );
}

/** For a view: covered, it is out of reach: no touches, no focus, not read out. */
export const getReach = (isCovered: boolean): object =>
  Platform.OS === "web" ? { inert: isCovered } : { "aria-hidden": isCovered };
