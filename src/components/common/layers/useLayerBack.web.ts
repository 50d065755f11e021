import { useEffect } from "react";
import { addDuplicateEntries, watchBrowserBack } from "./browserBack";
import { pressBackOnLayers } from "./layersStore";

const COMPOSING_KEY = 229;

/** Closes the top layer on Escape and on the browser's back button. */
export function useLayerBack(topId: number) {
  useEffect(() => {
    const onKeyDown = (event: KeyboardEvent) => {
      const isOurs = event.key === "Escape" && !event.repeat;
      if (!isOurs || event.isComposing || event.keyCode === COMPOSING_KEY) return;
      if (pressBackOnLayers()) event.preventDefault();
    };
    // Captured, since text fields stop the propagation of their keys.
    document.addEventListener("keydown", onKeyDown, { capture: true });
    return () => document.removeEventListener("keydown", onKeyDown, { capture: true });
  }, []);

  useEffect(() => watchBrowserBack(pressBackOnLayers), []);
  useEffect(() => {
    if (topId) addDuplicateEntries();
  }, [topId]);
}
