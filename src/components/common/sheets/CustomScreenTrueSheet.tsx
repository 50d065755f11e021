import { createContext, type ReactNode, use, useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import type { LayerEnd } from "@/components/common/layers/layersStore";
import { SheetContent } from "./SheetContent";
import { createSheetHost } from "./sheet/createSheetHost";
import type { SheetStop } from "./sheet/resolveStops";

/** A share of the window's height, or "auto": as high as the content. */
export type Detent = number | "auto";

export type TrueSheetDescription = {
  Component: ReactNode;
  trueSheetProps?: {
    detents?: Detent[];
    cornerRadius?: number;
    backgroundColor?: string;
    /** Off: no bar at the top. */
    grabber?: boolean;
    /** The content brings its own list, which fills the sheet. */
    scrollable?: boolean;
    /** Off: only the content closes the sheet. */
    dismissible?: boolean;
    /** After every closing, whatever caused it. */
    onDidDismiss?: () => void;
    accessibilityLabel?: string;
  };
};

type Actions = {
  /** Settles when the sheet stands. */
  show: (description: TrueSheetDescription, detentIndex?: number) => Promise<void>;
  /** Settles when the sheet is gone. In a sheet's content it closes that sheet and no other. */
  hide: () => Promise<void>;
};

const host = createSheetHost();
const toStop = (detent: Detent): SheetStop => (detent === "auto" ? detent : `${detent * 100}%`);

const styles = StyleSheet.create({
  grabber: { width: 96, height: 24, alignItems: "center", paddingTop: 8 },
  bar: { width: 36, height: 4, borderRadius: 2 },
});

function Grabber() {
  const { colors } = useColors();
  return (
    <View style={styles.grabber}>
      <View style={[styles.bar, { backgroundColor: colors.lineGray3 }]} />
    </View>
  );
}

function present({ Component, trueSheetProps = {} }: TrueSheetDescription, startAt?: number) {
  const {
    detents = ["auto", 1],
    cornerRadius = 24,
    backgroundColor,
    grabber = true,
    scrollable = false,
    dismissible,
    onDidDismiss,
    accessibilityLabel,
  } = trueSheetProps;
  const actions: Actions = { show, hide: () => request.close() };
  const request = host.show(
    {
      content: (
        <Context value={actions}>
          <SheetContent hasOwnList={scrollable || !detents.includes("auto")}>{Component}</SheetContent>
        </Context>
      ),
      label: accessibilityLabel,
      stops: detents.map(toStop),
      startAt,
      handle: grabber && <Grabber />,
      hasFloatingHandle: true,
      style: [
        { borderTopLeftRadius: cornerRadius, borderTopRightRadius: cornerRadius },
        backgroundColor !== undefined && { backgroundColor },
      ],
      isDismissible: dismissible,
    },
    // A caller that has gone away itself is not told.
    ({ reason }: LayerEnd) => reason !== "unmounted" && onDidDismiss?.(),
  );
  return request;
}

const show: Actions["show"] = (description, detentIndex) => present(description, detentIndex).opened;
const Context = createContext<Actions>({ show, hide: host.hide });

/** What is shown from below a provider goes away with it. */
function Provider({ children }: { children: ReactNode }) {
  const last = useRef<ReturnType<typeof present>>(undefined);
  const [actions] = useState<Actions>(() => ({
    show: (description, detentIndex) => {
      last.current = present(description, detentIndex);
      return last.current.opened;
    },
    hide: host.hide,
  }));
  useEffect(() => () => void last.current?.close({ reason: "unmounted" }), []);
  return <Context value={actions}>{children}</Context>;
}

export const CustomScreenTrueSheet = { Provider };

export const useCustomScreenTrueSheet = () => use(Context);
