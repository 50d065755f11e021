import { type ReactNode, type Ref, useEffect, useImperativeHandle } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { LayerEnd } from "@/components/common/layers/layersStore";
import { SheetContent } from "./SheetContent";
import { createSheetHost } from "./sheet/createSheetHost";
import { type BottomSheetModalProps, toSheetOptions } from "./sheet/toSheetOptions";

type ContentTools = { bottomInset: number; dismiss: (result?: string) => void };

export type SnackBottomSheetOptions = Pick<
  BottomSheetModalProps,
  "snapPoints" | "enableDynamicSizing" | "onDismiss" | "accessibilityLabel"
> & {
  content: ReactNode | ((tools: ContentTools) => ReactNode);
  /** Off: no handle. */
  showIndicator?: boolean;
  /** Off: a tap beside the sheet does nothing. */
  backdropDismiss?: boolean;
  /** How it ended: a sheet that was replaced or taken away has been answered by nobody. */
  onEnd?: (reason: LayerEnd["reason"]) => void;
};

export type SnackBottomSheetHandle = {
  /** Settles with what the sheet was dismissed with, "dismissed" when it closed in any other way. */
  show: (options: SnackBottomSheetOptions) => Promise<string>;
  hide: (result?: string) => void;
};

const host = createSheetHost();

function SnackContent({
  content,
  dismiss,
}: Pick<SnackBottomSheetOptions, "content"> & Pick<ContentTools, "dismiss">) {
  const { bottom } = useSafeAreaInsets();
  return (
    <SheetContent>
      {typeof content === "function" ? content({ bottomInset: bottom, dismiss }) : content}
    </SheetContent>
  );
}

const show: SnackBottomSheetHandle["show"] = ({
  content,
  showIndicator = true,
  backdropDismiss = true,
  onDismiss,
  onEnd,
  snapPoints,
  enableDynamicSizing = true,
  accessibilityLabel,
}) =>
  new Promise((resolve) => {
    const dismiss = (value = "dismissed") => void request.close({ reason: "value", value });
    const request = host.show(
      {
        ...toSheetOptions({
          snapPoints,
          enableDynamicSizing,
          accessibilityLabel,
          handleComponent: showIndicator ? undefined : null,
          handleStyle: { paddingBottom: 0 },
        }),
        content: <SnackContent content={content} dismiss={dismiss} />,
        onPressBackdrop: backdropDismiss ? undefined : () => {},
      },
      ({ reason, value }) => {
        if (reason !== "unmounted") onDismiss?.();
        onEnd?.(reason);
        resolve(typeof value === "string" ? value : "dismissed");
      },
    );
  });

const hide: SnackBottomSheetHandle["hide"] = (value = "dismissed") =>
  void host.hide({ reason: "value", value });

/** While it is mounted, code outside the screens can show a sheet and wait for its answer. */
export function SnackBottomSheetHost({ ref }: { ref: Ref<SnackBottomSheetHandle> }) {
  useImperativeHandle(ref, () => ({ show, hide }), []);
  useEffect(() => () => void host.hide({ reason: "unmounted" }), []);
  return null;
}

SnackBottomSheetHost.displayName = "SnackBottomSheetHost";
