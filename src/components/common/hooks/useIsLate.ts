import { useEffect, useState } from "react";

const DELAY_MS = 400;

/** True after a short wait: most loads end sooner, and a loading mark would only flicker. */
export function useIsLate(): boolean {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setIsLate, DELAY_MS, true);
    return () => clearTimeout(timer);
  }, []);
  return isLate;
}
