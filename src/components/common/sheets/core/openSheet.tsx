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

/** `closed` resolves once the sheet is removed. */
export function openSheet(options: SheetOptions) {
  const store = createSheetStore(options);
  const { id, closed, close } = openLayer({
    band: LAYER_BAND.page,
    dismissible: options.isDismissible,
    render: (layer) => <ThemedSheet layer={layer} store={store} />,
  });

  const render = (next: SheetOptions, change?: Partial<SheetState>) => {
    const { isDismissible } = store.getState().options;
    store.setState({ ...change, options: next });
    if (next.isDismissible !== isDismissible) patchLayer(id, { dismissible: next.isDismissible ?? true });
  };
  const opened = new Promise<void>((resolve) => {
    const unsubscribe = store.subscribe(({ settledIndex }) => {
      if (settledIndex === undefined) return;
      unsubscribe();
      resolve();
    });
    void closed.then(() => resolve());
  });

  return {
    closed,
    /** Resolves after the opening animation, or when the sheet closes before. */
    opened,
    close: (end?: LayerEnd) => close(end),
    isOpen: () => isLayerOpen(id),
    /** Updates the open sheet. */
    update: (next: SheetOptions) => render(next),
    /** Replaces the content of the open sheet. */
    replace: (next: SheetOptions) =>
      render(next, {
        contentId: store.getState().contentId + 1,
        snapIndex: next.initialIndex ?? 0,
        isDragged: false,
      }),
  };
}

export type Sheet = ReturnType<typeof openSheet>;

/** Shows one sheet at a time: a new one replaces the content of the open one. */
export function createSheetHost() {
  let current: { sheet: Sheet; finish: (end: LayerEnd) => void } | undefined;

  return {
    /** `onClosed` is called once per request; `close` doesn't affect later requests. */
    show(options: SheetOptions, onClosed?: (end: LayerEnd) => void) {
      const open = current?.sheet.isOpen() ? current : undefined;
      if (open) {
        // Ends the earlier request first, so that its `onClosed` can't close the new sheet.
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
    async hide(end?: LayerEnd) {
      await current?.sheet.close(end);
    },
  };
}
