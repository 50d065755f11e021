import { useContext, useEffect, useState } from "react";
import { useIsInFront } from "@/components/common/layers/useIsInFront";
import { SteadyPriceContext } from "./SteadyPriceContext";

const SETTLING_MS = 500;

/**
 * For what pays, deletes or sends: whether the button has stood there for half a second, uncovered, and has said the
 * same. A press that comes earlier was meant for what stood there before: until then the button is off, and looks as
 * it always does. Where a price holds for all buttons around, as in a chat, it needs no mention.
 */
export function useIsSteady(meaning = ""): boolean {
  const isPriceSteady = useContext(SteadyPriceContext);
  const isInFront = useIsInFront();
  const [settled, setSettled] = useState<string>();
  useEffect(() => {
    if (!isInFront) return;
    const timer = setTimeout(() => setSettled(meaning), SETTLING_MS);
    return () => {
      clearTimeout(timer);
      setSettled(undefined);
    };
  }, [isInFront, meaning]);
  return isPriceSteady && isInFront && settled === meaning;
}
