import { use, useEffect, useEffectEvent } from "react";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { LayerContext } from "./LayerContext";
import { getTopLayer } from "./layersStore";

const STEPS: Record<string, 1 | -1> = { ArrowLeft: -1, ArrowRight: 1 };

/** Turns the pages of a layer or screen while nothing covers it. */
export function useArrowKeys(turn: (step: 1 | -1) => void) {
  const id = use(LayerContext)?.id;
  const isInFront = useIsScreenFocused();
  const handle = useEffectEvent((event: KeyboardEvent) => {
    const step = STEPS[event.key];
    if (!step || !isInFront || getTopLayer()?.id !== id) return;
    event.preventDefault();
    turn(step);
  });
  useEffect(() => {
    const listen = (event: KeyboardEvent) => handle(event);
    window.addEventListener("keydown", listen);
    return () => window.removeEventListener("keydown", listen);
  }, []);
}
