import { createContext, type ReactNode, use, useEffect, useRef, useState } from "react";
import { createSheetHost } from "./core/openSheet";
import type { SheetOptions } from "./core/sheetStore";

type Actions<Description> = {
  /** Resolves when the sheet has opened. */
  show: (description: Description, initialIndex?: number) => Promise<void>;
  /** Resolves when the sheet has closed. In a sheet's content it closes that sheet only. */
  hide: () => Promise<void>;
};

/** A kind of sheet that screens open through a context. It closes when the screen's provider unmounts. */
export function createSheetProvider<Description>(
  toOptions: (description: Description) => SheetOptions & { onDismiss?: () => void },
) {
  const host = createSheetHost();

  function present(description: Description, initialIndex?: number) {
    const { content, onDismiss, ...options } = toOptions(description);
    const actions: Actions<Description> = { show, hide: () => request.close() };
    const request = host.show(
      { initialIndex, ...options, content: <Context value={actions}>{content}</Context> },
      ({ reason }) => reason !== "unmounted" && onDismiss?.(),
    );
    return request;
  }

  const show: Actions<Description>["show"] = (...args) => present(...args).opened;
  const Context = createContext<Actions<Description>>({ show, hide: host.hide });

  function Provider({ children }: { children: ReactNode }) {
    const last = useRef<ReturnType<typeof present>>(undefined);
    const [actions] = useState<Actions<Description>>(() => ({
      show: (...args) => {
        last.current = present(...args);
        return last.current.opened;
      },
      hide: host.hide,
    }));
    useEffect(() => () => void last.current?.close({ reason: "unmounted" }), []);
    return <Context value={actions}>{children}</Context>;
  }

  return { Provider, useSheet: () => use(Context) };
}
