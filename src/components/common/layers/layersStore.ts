import type { ReactNode } from "react";
import { Keyboard, Platform } from "react-native";
import { create } from "zustand";
import { unionLogger } from "@/services/unionLogger";

/** Higher bands cover lower ones; within a band, later layers cover earlier ones. */
export const LAYER_BAND = {
  page: 1,
  dialog: 2,
  loading: 3,
  /** Lets touches through and never takes the focus. */
  toast: 4,
} as const;
export type LayerBand = (typeof LAYER_BAND)[keyof typeof LAYER_BAND];

export type LayerEnd<Value = unknown> = {
  reason: "value" | "backdrop" | "drag" | "back" | "replaced" | "hidden" | "error" | "unmounted";
  value?: Value;
};

export type Layer = {
  id: number;
  band: LayerBand;
  /** Only the oldest layer of a slot is shown; the others are queued. */
  slot?: string;
  /** Closes on the back button, Escape and a press on the backdrop. */
  dismissible: boolean;
  /** Can't be closed by the user while its action runs. */
  isBusy?: boolean;
  /** Called on each back press that the layer handles. */
  onBack?: () => void;
  /** Called first on a back press; returning true ignores it. */
  interceptBack?: () => boolean;
  phase: "open" | "closing";
  render: (layer: Layer) => ReactNode;
  end: LayerEnd;
  closed: Promise<LayerEnd>;
  settle: (end: LayerEnd) => void;
};

type LayerOptions = Pick<Layer, "band" | "render"> &
  Partial<Pick<Layer, "slot" | "dismissible" | "onBack">> & {
    /** Keeps the keyboard open, for content attached to a field. */
    keepsKeyboard?: boolean;
  };

/** Removes a layer whose closing animation never reports its end. */
const MAX_CLOSING_MS = 700;

/** How long a layer without a closing animation still catches a second tap. */
export const DOUBLE_TAP_MS = 200;

export const useLayersStore = create<{ layers: Layer[] }>()(() => ({ layers: [] }));

const getLayers = () => useLayersStore.getState().layers;
const setLayers = (layers: Layer[]) => useLayersStore.setState({ layers });
let nextId = 1;

/** Layers closed before their first render are removed without an animation. */
const seenIds = new Set<number>();
export const markLayerSeen = (id: number) => void seenIds.add(id);

let hasHost = false;

/** Without a host no layer opens, or its promise would never resolve. */
export function setHasHost(value: boolean) {
  hasHost = value;
  if (value) return;
  for (const { id } of getLayers()) {
    void closeLayer(id, { reason: "unmounted" });
    removeLayer(id);
  }
}

export const getVisibleLayers = (layers: Layer[]) =>
  layers
    .filter((layer, index) => !layer.slot || layers.findIndex(({ slot }) => slot === layer.slot) === index)
    .sort((a, b) => a.band - b.band || a.id - b.id);

/** The layer that gets touches, focus and back presses. */
export const getTopLayer = (layers = getLayers()): Layer | undefined =>
  getVisibleLayers(layers)
    .filter(({ band, phase }) => band < LAYER_BAND.toast && phase === "open")
    .at(-1);

type OpenedLayer<Value> = {
  id: number;
  closed: Promise<LayerEnd<Value>>;
  close: (how?: LayerEnd<Value>) => Promise<LayerEnd | undefined>;
};

/** `closed` resolves once the layer is removed. */
export function openLayer<Value = unknown>(options: LayerOptions): OpenedLayer<Value> {
  const { band, render, slot, dismissible = true, onBack, keepsKeyboard } = options;
  const id = nextId++;
  if (!hasHost) {
    unionLogger.warn("[layers] a layer was opened without a host");
    const closed = Promise.resolve<LayerEnd<Value>>({ reason: "unmounted" });
    return { id, closed, close: () => closed };
  }
  let settle: Layer["settle"] = () => {};
  const closed = new Promise<LayerEnd>((resolve) => {
    settle = resolve;
  });
  // Otherwise a sheet opened from a chat would move with the chat's keyboard.
  if (band < LAYER_BAND.toast && !keepsKeyboard && Platform.OS !== "web") Keyboard.dismiss();
  const end: LayerEnd = { reason: "hidden" };
  const layer: Layer = { id, band, render, slot, dismissible, onBack, phase: "open", end, closed, settle };
  setLayers([...getLayers(), layer]);
  return {
    id,
    closed: closed as Promise<LayerEnd<Value>>,
    close: (how: LayerEnd<Value> = { reason: "hidden" }) => closeLayer(id, how),
  };
}

/** Starts the closing animation. Later calls return the same promise. */
export function closeLayer(id: number, end: LayerEnd): Promise<LayerEnd | undefined> {
  const layer = getLayers().find((each) => each.id === id);
  if (!layer) return Promise.resolve(undefined);
  if (layer.phase === "open") {
    setLayers(getLayers().map((each) => (each.id === id ? { ...each, phase: "closing", end } : each)));
    if (seenIds.has(id)) setTimeout(() => removeLayer(id), MAX_CLOSING_MS);
    else removeLayer(id);
  }
  return layer.closed;
}

/** Called after the closing animation. */
export function removeLayer(id: number) {
  const layer = getLayers().find((each) => each.id === id);
  if (!layer) return;
  seenIds.delete(id);
  setLayers(getLayers().filter((each) => each.id !== id));
  layer.settle(layer.end);
}

export function patchLayer(
  id: number,
  change: Partial<Pick<Layer, "isBusy" | "dismissible" | "onBack" | "interceptBack" | "render">>,
) {
  setLayers(getLayers().map((layer) => (layer.id === id ? { ...layer, ...change } : layer)));
}

/** Handles a back press or Escape; returns whether a layer took it. */
export function pressBackOnLayers(): boolean {
  const top = getTopLayer();
  if (!top) return false;
  if (top.isBusy || top.interceptBack?.()) return true;
  if (top.dismissible) void closeLayer(top.id, { reason: "back" });
  top.onBack?.();
  return true;
}

export function closeAllLayers(end: LayerEnd) {
  for (const { id, band } of getLayers()) if (band < LAYER_BAND.toast) void closeLayer(id, end);
}

export const isLayerOpen = (id: number) =>
  getLayers().some((layer) => layer.id === id && layer.phase === "open");
