/*
 * Shows a sheet with any content and turns its closing into a promise of a string.
 * `showSnackBottomSheet` goes through `hostRef`, to which `SnackBottomSheetHost` attaches its
 * handle when given that ref; the handle works on the module's single `host`. The callback passed
 * to `host.show` resolves the promise, with "dismissed" in place of a missing answer.
 */
import { createRef, type ReactNode, type Ref, useEffect, useImperativeHandle } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { createSheetHost } from "./core/openSheet";
import { SheetContent } from "./SheetContent";
import { type BottomSheetModalProps, toSheetOptions } from "./SheetModal";

type ContentTools = { bottomInset: number; dismiss: (result?: string) => void };
type Content = ReactNode | ((tools: ContentTools) => ReactNode);

type SnackBottomSheetOptions = Pick<
  BottomSheetModalProps,
  "snapPoints" | "enableDynamicSizing" | "onDismiss" | "accessibilityLabel"
> & {
  content: Content;
  showIndicator?: boolean;
  /** False: a press on the backdrop does nothing. */
  backdropDismiss?: boolean;
};

type SnackBottomSheetHandle = {
  show: (options: SnackBottomSheetOptions) => Promise<string>;
  hide: (result?: string) => void;
};

const host = createSheetHost();

/**
 * A component of its own, because the inset comes from a hook and has to be read inside the
 * rendered sheet.
 */
function SnackContent({ content, dismiss }: { content: Content; dismiss: ContentTools["dismiss"] }) {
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
  enableDynamicSizing = true,
  ...look
}) =>
  new Promise((resolve) => {
    // Reads `request` when called, so the content may call it only after `host.show` has returned.
    const dismiss = (value = "dismissed") => void request.close({ reason: "value", value });
    const request = host.show(
      {
        ...toSheetOptions({
          ...look,
          enableDynamicSizing,
          handleComponent: showIndicator ? undefined : null,
          handleStyle: { paddingBottom: 0 },
        }),
        content: <SnackContent content={content} dismiss={dismiss} />,
        onPressBackdrop: backdropDismiss ? undefined : () => {},
      },
      ({ reason, value }) => {
        // An unmounted host still settles the promise but skips `onDismiss`; a value that isn't a
        // string counts as "dismissed".
        if (reason !== "unmounted") onDismiss?.();
        resolve(typeof value === "string" ? value : "dismissed");
      },
    );
  });

const handle: SnackBottomSheetHandle = {
  show,
  hide: (value = "dismissed") => void host.hide({ reason: "value", value }),
};

export function SnackBottomSheetHost({ ref }: { ref: Ref<SnackBottomSheetHandle> }) {
  useImperativeHandle(ref, () => handle, []);
  // Closes what is still open when the host goes, so that its caller doesn't wait on.
  useEffect(() => () => void host.hide({ reason: "unmounted" }), []);
  return null;
}

SnackBottomSheetHost.displayName = "SnackBottomSheetHost";

const hostRef = createRef<SnackBottomSheetHandle>();
export const getSnackBottomSheetRef = () => hostRef;

/** Resolves with the value given to `dismiss`, or "dismissed". Also for code outside of React. */
export const showSnackBottomSheet = async (options: SnackBottomSheetOptions): Promise<string> =>
  (await hostRef.current?.show(options)) ?? "dismissed";

/**
 * Does nothing while no host is attached to the ref.
 */
export const hideSnackBottomSheet = (result?: string) => hostRef.current?.hide(result);
