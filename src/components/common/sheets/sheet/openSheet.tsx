/*
 * Opens a sheet as a layer in the page band and returns a handle to it. Each call makes a store of
 * its own, which the rendered view reads: `update` and `replace` write into it through `draw`, so
 * the layer stays open while its content changes. `opened` listens to that store, while `closed`
 * comes from the layer.
 */
import { useStore } from "zustand";
import { ThemeContext, useThemeSafe } from "@/components/common/design/theme/ThemeContext";
import {
  isLayerOpen,
  LAYER_BAND,
  type Layer,
  type LayerEnd,
  openLayer,
  patchLayer,
} from "@/components/common/layers/layersStore";
import { SheetView } from "./SheetView";
import { createSheetStore, type SheetOptions, type SheetState, type SheetStore } from "./sheetStore";

function ThemedSheet(props: { layer: Layer; store: SheetStore }) {
  const appTheme = useThemeSafe();
  const theme = useStore(props.store, ({ options }) => options.theme) ?? appTheme;
  return (
    <ThemeContext value={theme}>
      <SheetView {...props} />
    </ThemeContext>
  );
}

/** Opens a sheet above the screens, from anywhere. `closed` settles once, when it is gone. */
export function openSheet(options: SheetOptions) {
  const store = createSheetStore(options);
  const { id, closed, close } = openLayer({
    band: LAYER_BAND.page,
    dismissible: options.isDismissible,
    render: (layer) => <ThemedSheet layer={layer} store={store} />,
  });

  // Options and `change` go in with one `setState`, so no subscriber sees a new content with the
  // old turn.
  const draw = (next: SheetOptions, change?: Partial<SheetState>) => {
    const { isDismissible } = store.getState().options;
    store.setState({ ...change, options: next });
    // The layer keeps a flag of its own; left undefined in the new options, it becomes true.
    if (next.isDismissible !== isDismissible) patchLayer(id, { dismissible: next.isDismissible ?? true });
  };
  const opened = new Promise<void>((resolve) => {
    const stop = store.subscribe(({ restedAt }) => {
      if (restedAt === undefined) return;
      stop();
      resolve();
    });
    // Without this, a sheet closed before it rests would leave `opened` pending; a second
    // `resolve` does nothing.
    void closed.then(() => resolve());
  });

  return {
    closed,
    /** Settles when it has come to rest, or is gone before. */
    opened,
    close: (end?: LayerEnd) => close(end),
    isOpen: () => isLayerOpen(id),
    /** The same content, drawn anew. */
    update: (next: SheetOptions) => draw(next),
    /** Another content in the open sheet. */
    replace: (next: SheetOptions) =>
      draw(next, { turn: store.getState().turn + 1, stop: next.startAt ?? 0, isHeld: false }),
  };
}

export type Sheet = ReturnType<typeof openSheet>;
