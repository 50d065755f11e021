import { closeLayer, removeLayer } from "@/components/common/layers/layersStore";
import type { SheetStore } from "./sheetStore";

/** What the gestures and animations, which run elsewhere, tell the sheet. Made once for each sheet. */
export const createSheetEvents = (id: number, store: SheetStore) => ({
  hold: () => store.setState({ isHeld: true }),
  letGo: (stop: number) => store.setState({ stop }),
  swipeAway: () => void closeLayer(id, { reason: "drag" }),
  arrive(height: number) {
    if (height === 0) {
      removeLayer(id);
      return;
    }
    const { stop, restedAt, options } = store.getState();
    store.setState({ isHeld: false, restedAt: stop });
    if (stop !== restedAt) options.onRest?.(stop);
  },
});

export type SheetEvents = ReturnType<typeof createSheetEvents>;
