import { type ComponentType, type ReactNode, useContext, useEffect, useMemo, useRef } from "react";
import { LayerContext } from "@/components/common/layers/LayerContext";
import {
  closeLayer,
  getVisibleLayers,
  LAYER_BAND,
  type Layer,
  type LayerBand,
  openLayer,
  removeLayer,
  useLayersStore,
} from "@/components/common/layers/layersStore";
import { ExternalPopupContext, type HideAnimation, type PopupContext } from "./ExternalPopupContext";

/** Removes the popup after its hide animations. */
function PopupBody({ children }: { children: ReactNode }) {
  const { id, phase, end } = useContext(LayerContext) as Layer;
  const animations = useRef(new Set<HideAnimation>());
  const context = useMemo<PopupContext>(
    () => ({
      hide: () => closeLayer(id, { reason: "hidden" }),
      addHideAnimation(animation) {
        animations.current.add(animation);
        return () => animations.current.delete(animation);
      },
    }),
    [id],
  );

  useEffect(() => {
    if (phase !== "closing") return;
    void Promise.all([...animations.current].map((run) => run(end))).then(() => removeLayer(id));
  }, [phase, end, id]);

  return <ExternalPopupContext value={context}>{children}</ExternalPopupContext>;
}

type Link = { hide: () => Promise<unknown> };

const links = new Map<string, Link>();

export const PopupManager = {
  registerRef(name: string, link: Link) {
    if (!links.has(name)) links.set(name, link);
  },
  async hideAll() {
    await Promise.all([...links.values()].map((link) => link.hide()));
    return true;
  },
};

type Options = {
  /** Queues the calls. Otherwise a new popup replaces the open one. */
  shouldWaitForUserInteraction?: boolean;
  band?: LayerBand;
  keepsKeyboard?: boolean;
};

let kinds = 0;

/** Creates a kind of popup that can be shown from anywhere. */
export function createPopup<Props extends object>(
  Component: ComponentType<Props>,
  { shouldWaitForUserInteraction = false, band = LAYER_BAND.dialog, keepsKeyboard }: Options = {},
) {
  kinds += 1;
  const name = `${Component.displayName || Component.name || "GlobalComponent"}${kinds}`;
  const getOpen = () =>
    getVisibleLayers(useLayersStore.getState().layers).filter(
      ({ slot, phase }) => phase === "open" && (slot === name || slot?.startsWith(`${name}>`)),
    );

  /**
   * Popups opened by the action of an open popup get a slot of their own: in the same queue, both would wait
   * forever.
   */
  const getSlot = () => {
    const busy = getOpen().findLast(({ isBusy }) => isBusy);
    return busy ? `${name}>${busy.id}` : name;
  };

  const popup = {
    getShown: () => getOpen()[0],
    open(props: Props) {
      const slot = getSlot();
      if (!shouldWaitForUserInteraction) {
        for (const { id } of useLayersStore.getState().layers.filter((layer) => layer.slot === slot)) {
          void closeLayer(id, { reason: "replaced" });
        }
      }
      const render = () => (
        <PopupBody>
          <Component {...props} />
        </PopupBody>
      );
      return openLayer({ band, slot, render, keepsKeyboard });
    },
    /** Resolves when the popup has closed; never rejects. */
    show: (props: Props) => popup.open(props).closed,
    async hide() {
      const shown = popup.getShown();
      if (shown) await closeLayer(shown.id, { reason: "hidden" });
    },
    /** The layer host renders all popups. */
    Portal: () => null,
  };
  PopupManager.registerRef(name, popup);
  return popup;
}
