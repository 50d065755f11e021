import { useEffect, useState } from "react";

const SETTLING_MS = 500;

/**
 * Whether a button has said the same for half a second. Just after its meaning or price has changed under the finger
 * a press counts for nothing: until then the button is off, and looks as it always does.
 */
export function useIsSteady(meaning: string): boolean {
  const [settled, setSettled] = useState(meaning);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(meaning), SETTLING_MS);
    return () => clearTimeout(timer);
  }, [meaning]);
  return settled === meaning;
}
