import { createContext, useMemo } from "react";
import { createContextHook } from "@/lib/createContextHook";
import { closeLayer, type Layer } from "./layersStore";

export const LayerContext = createContext<Layer | null>(null);

const useLayerRecord = createContextHook(LayerContext, "useLayer must be used inside a layer");

/** Inside a layer: closes this layer and no other. */
export function useLayer<Value = unknown>() {
  const { id, phase } = useLayerRecord();
  return useMemo(
    () => ({ id, phase, close: (value?: Value) => closeLayer(id, { reason: "value", value }) }),
    [id, phase],
  );
}
