import { useEffect } from "react";
import { layFloor, watchBrowserBack } from "./browserBack";
import { pressBackOnLayers } from "./layersStore";

const COMPOSING_KEY = 229;

/**
 * Escape and the browser's back button close the top layer; Escape not while a Korean syllable is being
 * composed.
 */
export function useLayerBack(topId: number) {
  useEffect(() => {
    const onKeyDown = (event: KeyboardEvent) => {
      const isOurs = event.key === "Escape" && !event.repeat;
      if (!isOurs || event.isComposing || event.keyCode === COMPOSING_KEY) return;
      if (pressBackOnLayers()) event.preventDefault();
    };
    // On the way down: text fields keep their keys to themselves.
    document.addEventListener("keydown", onKeyDown, { capture: true });
    return () => document.removeEventListener("keydown", onKeyDown, { capture: true });
  }, []);

  useEffect(() => watchBrowserBack(pressBackOnLayers), []);
  useEffect(() => {
    if (topId) layFloor();
  }, [topId]);
}
