import { createContext, type ReactNode, use, useEffect, useRef, useState } from "react";
import type { LayerEnd } from "@/components/common/layers/layersStore";
import { Handle } from "./Handle";
import type { SheetScrollViewProps } from "./SheetScrollView";
import { createSheetHost } from "./sheet/createSheetHost";
import { ScrollingBody } from "./sheet/ScrollingBody";
import { type BottomSheetModalProps, toSheetOptions } from "./sheet/toSheetOptions";

export type BottomSheetDescription = {
  Component: ReactNode;
  bottomSheetModalProps?: BottomSheetModalProps & { scrollViewProps?: SheetScrollViewProps };
};

type Actions = {
  show: (description: BottomSheetDescription) => void;
  /** In a sheet's content it closes that sheet and no other. */
  hide: () => void;
};

const host = createSheetHost();

function present({ Component, bottomSheetModalProps = {} }: BottomSheetDescription) {
  const { scrollViewProps, onDismiss, onChange, ...look } = bottomSheetModalProps;
  const actions: Actions = { show, hide: () => void request.close() };
  const request = host.show(
    {
      backdropOpacity: 0.3,
      ...toSheetOptions({ handleComponent: Handle, ...look }),
      content: (
        <Context value={actions}>
          <ScrollingBody scrollViewProps={scrollViewProps}>{Component}</ScrollingBody>
        </Context>
      ),
      onRest: onChange,
    },
    ({ reason }: LayerEnd) => {
      // A caller that has gone away itself is not told.
      if (reason === "unmounted") return;
      onChange?.(-1);
      onDismiss?.();
    },
  );
  return request;
}

const show: Actions["show"] = (description) => void present(description);
const Context = createContext<Actions>({ show, hide: () => void host.hide() });

/** What is shown from below a provider goes away with it. */
function Provider({ children }: { children: ReactNode }) {
  const last = useRef<ReturnType<typeof present>>(undefined);
  const [actions] = useState<Actions>(() => ({
    show: (description) => {
      last.current = present(description);
    },
    hide: () => void host.hide(),
  }));
  useEffect(() => () => void last.current?.close({ reason: "unmounted" }), []);
  return <Context value={actions}>{children}</Context>;
}

export const VelvikBottomSheet = { Provider };

export const useVelvikBottomSheet = () => use(Context);
