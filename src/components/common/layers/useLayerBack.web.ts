import { useEffect } from "react";
import { pressBackOnLayers } from "./layersStore";

const COMPOSING_KEY = 229;

/** Escape closes the top layer, but not while a Korean syllable is being composed. */
export function useLayerBack(_topId: number) {
  useEffect(() => {
    const onKeyDown = (event: KeyboardEvent) => {
      const isOurs = event.key === "Escape" && !event.repeat && !event.defaultPrevented;
      if (!isOurs || event.isComposing || event.keyCode === COMPOSING_KEY) return;
      if (pressBackOnLayers()) event.preventDefault();
    };
    document.addEventListener("keydown", onKeyDown);
    return () => document.removeEventListener("keydown", onKeyDown);
  }, []);
}
