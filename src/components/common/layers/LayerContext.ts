import { createContext, type RefObject, useLayoutEffect, useMemo } from "react";
import { Platform, type View } from "react-native";
import { createContextHook } from "@/lib/createContextHook";
import { closeLayer, type Layer, patchLayer } from "./layersStore";

export const LayerContext = createContext<Layer | null>(null);

const useLayerRecord = createContextHook(LayerContext, "useLayer must be used inside a layer");

export function useLayer<Value = unknown>() {
  const { id, phase, isBusy = false } = useLayerRecord();
  return useMemo(
    () => ({
      id,
      phase,
      isBusy,
      close: (value?: Value) => closeLayer(id, { reason: "value", value }),
      /** A busy layer can only be closed by `close`. */
      setBusy: (busy: boolean) => patchLayer(id, { isBusy: busy }),
    }),
    [id, phase, isBusy],
  );
}

/** Hides a covered view from touches, focus and screen readers. */
export const getInertProps = (isCovered: boolean): object =>
  Platform.OS === "web" ? { inert: isCovered } : { "aria-hidden": isCovered };

const HEADING = ':is(h1, h2, h3, [role="heading"])';

/** Labels a dialog by its first heading, which can change later. Native screen readers read its content instead. */
export function useLabelFromHeading(dialog: RefObject<View | null>, label?: string) {
  useLayoutEffect(() => {
    const root = dialog.current as unknown as HTMLElement | null;
    if (Platform.OS !== "web" || !root || label) return;
    const update = () => root.setAttribute("aria-label", root.querySelector(HEADING)?.textContent || "안내");
    update();
    const observer = new MutationObserver(update);
    observer.observe(root, { childList: true, subtree: true });
    return () => observer.disconnect();
  }, [dialog, label]);
}
