import type { ReactNode } from "react";
import { Keyboard, Platform } from "react-native";
import { create } from "zustand";

/** What lies above what: a higher band covers a lower one; within a band the later layer is above. */
export const LAYER_BAND = {
  /** Sheets and full-screen pages. */
  page: 1,
  /** Dialogs, action sheets and menus. */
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
  /** Only the oldest layer of a slot is drawn; the others wait their turn. */
  slot?: string;
  /** Closed by the back button, Escape and a press beside it. */
  dismissible: boolean;
  /** Its own action is running: it can't be closed from outside meanwhile. */
  isBusy?: boolean;
  /** Told of each press of the back button or Escape that the layer takes. */
  onBack?: () => void;
  phase: "open" | "closing";
  render: (layer: Layer) => ReactNode;
  end: LayerEnd;
  closed: Promise<LayerEnd>;
  settle: (end: LayerEnd) => void;
};

type LayerOptions = Pick<Layer, "band" | "render"> &
  Partial<Pick<Layer, "slot" | "dismissible" | "onBack">> & {
    /** What hangs on a field above the keyboard must not move with it. */
    keepsKeyboard?: boolean;
  };

/** A closing animation whose end is never reported (hidden window, view gone) counts as over after this. */
const LONGEST_CLOSING_MS = 700;

export const useLayersStore = create<{ layers: Layer[] }>()(() => ({ layers: [] }));

const getLayers = () => useLayersStore.getState().layers;
const setLayers = (layers: Layer[]) => useLayersStore.setState({ layers });
let nextId = 1;

export const getDrawnLayers = (layers: Layer[]) =>
  layers
    .filter((layer, index) => !layer.slot || layers.findIndex(({ slot }) => slot === layer.slot) === index)
    .sort((a, b) => a.band - b.band || a.id - b.id);

/** The layer that owns touches, focus and the back button. */
export const getTopLayer = (layers = getLayers()): Layer | undefined =>
  getDrawnLayers(layers)
    .filter(({ band, phase }) => band < LAYER_BAND.toast && phase === "open")
    .at(-1);

/** Opens a layer, from anywhere. `closed` settles once, when it is gone. */
export function openLayer<Value = unknown>(options: LayerOptions) {
  const { band, render, slot, dismissible = true, onBack, keepsKeyboard } = options;
  let settle: Layer["settle"] = () => {};
  const closed = new Promise<LayerEnd>((resolve) => {
    settle = resolve;
  });
  const id = nextId++;
  // Else a sheet opened from a chat would ride on the chat's keyboard. In a browser the focus moves by itself.
  if (band < LAYER_BAND.toast && !keepsKeyboard && Platform.OS !== "web") Keyboard.dismiss();
  const end: LayerEnd = { reason: "hidden" };
  const state = { phase: "open", end, closed, settle } as const;
  setLayers([...getLayers(), { id, band, render, slot, dismissible, onBack, ...state }]);
  return {
    id,
    closed: closed as Promise<LayerEnd<Value>>,
    close: (how: LayerEnd<Value> = { reason: "hidden" }) => closeLayer(id, how),
  };
}

/** Starts the closing. The first reason wins; a later call only gives the same promise. */
export function closeLayer(id: number, end: LayerEnd): Promise<LayerEnd | undefined> {
  const layer = getLayers().find((each) => each.id === id);
  if (!layer) return Promise.resolve(undefined);
  if (layer.phase === "open") {
    const isDrawn = getDrawnLayers(getLayers()).includes(layer);
    setLayers(getLayers().map((each) => (each.id === id ? { ...each, phase: "closing", end } : each)));
    if (isDrawn) setTimeout(() => removeLayer(id), LONGEST_CLOSING_MS);
    else removeLayer(id);
  }
  return layer.closed;
}

/** The closing animation has ended: the layer goes and reports. */
export function removeLayer(id: number) {
  const layer = getLayers().find((each) => each.id === id);
  if (!layer) return;
  setLayers(getLayers().filter((each) => each.id !== id));
  layer.settle(layer.end);
}

export function patchLayer(id: number, change: Partial<Pick<Layer, "isBusy" | "dismissible">>) {
  setLayers(getLayers().map((layer) => (layer.id === id ? { ...layer, ...change } : layer)));
}

/** Android's back button and Escape. True when a layer took the press. */
export function pressBackOnLayers(): boolean {
  const top = getTopLayer();
  if (!top) return false;
  if (top.isBusy) return true;
  if (top.dismissible) void closeLayer(top.id, { reason: "back" });
  top.onBack?.();
  return true;
}

export function closeAllLayers(end: LayerEnd) {
  for (const { id, band } of getLayers()) if (band < LAYER_BAND.toast) void closeLayer(id, end);
}
