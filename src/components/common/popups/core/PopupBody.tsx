/*
 * Gives a popup's content the context for hiding itself and registering exit animations. Closing
 * takes two steps: hide asks the layer store to close, then the "closing" phase runs the
 * animations and removes the layer.
 */
import { type ReactNode, useContext, useEffect, useMemo, useRef } from "react";
import { LayerContext } from "@/components/common/layers/LayerContext";
import { closeLayer, type Layer, removeLayer } from "@/components/common/layers/layersStore";
import { ExternalPopupContext, type HideAnimation, type PopupContext } from "./ExternalPopupContext";

/** Keeps a popup on screen until all of its hide animations have ended. */
export function PopupBody({ children }: { children: ReactNode }) {
  const { id, phase, end } = useContext(LayerContext) as Layer;
  const animations = useRef(new Set<HideAnimation>());
  // Stays the same object while the id does, so effects that depend on its functions don't run
  // again.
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
    // With no animations registered, Promise.all resolves straight away and the layer goes without
    // a wait.
    void Promise.all([...animations.current].map((run) => run(end))).then(() => removeLayer(id));
  }, [phase, end, id]);

  return <ExternalPopupContext value={context}>{children}</ExternalPopupContext>;
}
