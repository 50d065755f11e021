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

  const draw = (next: SheetOptions, change?: Partial<SheetState>) => {
    const { isDismissible } = store.getState().options;
    store.setState({ ...change, options: next });
    if (next.isDismissible !== isDismissible) patchLayer(id, { dismissible: next.isDismissible ?? true });
  };
  const opened = new Promise<void>((resolve) => {
    const stop = store.subscribe(({ restedAt }) => {
      if (restedAt === undefined) return;
      stop();
      resolve();
    });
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

/** One sheet at a time: a new request takes over the sheet that is open, and the earlier request ends. */
export function createSheetHost() {
  let current: { sheet: Sheet; finish: (end: LayerEnd) => void } | undefined;

  return {
    /** `onClosed` is called once, with how this very request ended; `close` never touches a later one. */
    show(options: SheetOptions, onClosed?: (end: LayerEnd) => void) {
      const open = current?.sheet.isOpen() ? current : undefined;
      if (open) {
        // Before the new one stands: what the earlier caller does now can't close it.
        current = undefined;
        open.finish({ reason: "replaced" });
        open.sheet.replace(options);
      }
      let isOver = false;
      const request = {
        sheet: open?.sheet ?? openSheet(options),
        finish(end: LayerEnd) {
          if (isOver) return;
          isOver = true;
          if (current === request) current = undefined;
          onClosed?.(end);
        },
      };
      current = request;
      void request.sheet.closed.then(request.finish);
      return {
        opened: request.sheet.opened,
        close: async (end?: LayerEnd) => {
          if (!isOver) await request.sheet.close(end);
        },
      };
    },
    /** Closes what is open now, and waits until it is gone. */
    async hide(end?: LayerEnd) {
      await current?.sheet.close(end);
    },
  };
}
