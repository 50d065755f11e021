import { createContext, useMemo } from "react";
import { Platform } from "react-native";
import { createContextHook } from "@/lib/createContextHook";
import { closeLayer, type Layer, patchLayer } from "./layersStore";

export const LayerContext = createContext<Layer | null>(null);

const useLayerRecord = createContextHook(LayerContext, "useLayer must be used inside a layer");

export function useLayer<Value = unknown>() {
  const { id, phase, isBusy = false } = useLayerRecord();
  return useMemo(
    () => ({
      id,
      phase,
      isBusy,
      close: (value?: Value) => closeLayer(id, { reason: "value", value }),
      /** A busy layer can only be closed by `close`. */
      setBusy: (busy: boolean) => patchLayer(id, { isBusy: busy }),
    }),
    [id, phase, isBusy],
  );
}

/** Hides a covered view from touches, focus and screen readers. */
export const getInertProps = (isCovered: boolean): object =>
  Platform.OS === "web" ? { inert: isCovered } : { "aria-hidden": isCovered };
