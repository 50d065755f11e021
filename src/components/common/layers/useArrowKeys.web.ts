import { useEffect, useEffectEvent } from "react";
import { useLayer } from "./LayerContext";
import { getTopLayer } from "./layersStore";

const STEPS: Record<string, 1 | -1> = { ArrowLeft: -1, ArrowRight: 1 };

/** Turns the pages of a layer, while nothing lies over it. */
export function useArrowKeys(turn: (step: 1 | -1) => void) {
  const { id } = useLayer();
  const handle = useEffectEvent((event: KeyboardEvent) => {
    const step = STEPS[event.key];
    if (!step || getTopLayer()?.id !== id) return;
    event.preventDefault();
    turn(step);
  });
  useEffect(() => {
    const listen = (event: KeyboardEvent) => handle(event);
    window.addEventListener("keydown", listen);
    return () => window.removeEventListener("keydown", listen);
  }, []);
}
