import { useContext, useEffect, useState } from "react";
import { SteadyPriceContext } from "./SteadyPriceContext";

const SETTLING_MS = 500;

/**
 * Whether a button has said the same for half a second. Just after its meaning or its price has changed under the
 * finger a press counts for nothing: until then the button is off, and looks as it always does. Where a price holds for
 * all buttons around, as in a chat, it needs no mention.
 */
export function useIsSteady(meaning = ""): boolean {
  const isPriceSteady = useContext(SteadyPriceContext);
  const [settled, setSettled] = useState(meaning);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(meaning), SETTLING_MS);
    return () => clearTimeout(timer);
  }, [meaning]);
  return isPriceSteady && settled === meaning;
}
