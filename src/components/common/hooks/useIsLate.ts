import { useEffect, useState } from "react";

const MOMENT_MS = 400;

/** True once something has been waited for so long that it is worth a word: most comes sooner, and would flicker. */
export function useIsLate(): boolean {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setLate, MOMENT_MS, true);
    return () => clearTimeout(timer);
  }, []);
  return isLate;
}
