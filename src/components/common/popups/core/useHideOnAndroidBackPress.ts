import { useEffect, useEffectEvent } from "react";
import { useLayer } from "@/components/common/layers/LayerContext";
import { patchLayer } from "@/components/common/layers/layersStore";

type Options = { enabled?: boolean; backHandler?: () => void };

/** The back button (Escape in a browser) hides the popup, or is swallowed; it never reaches the screen beneath. */
export function useHideOnAndroidBackPress({ enabled = true, backHandler }: Options = {}) {
  const { id } = useLayer();
  const onBack = useEffectEvent(() => backHandler?.());
  useEffect(() => patchLayer(id, { dismissible: enabled, onBack: () => onBack() }), [id, enabled]);
}
