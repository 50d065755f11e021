import type { LayerEnd } from "@/components/common/layers/layersStore";
import { openSheet, type Sheet } from "./openSheet";
import type { SheetOptions } from "./sheetStore";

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
