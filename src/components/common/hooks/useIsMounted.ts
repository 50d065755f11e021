/*
 * Lets asynchronous work ask, when it ends, whether its component is still there.
 */
import { useEffect, useRef } from "react";

export function useIsMounted() {
  const isMounted = useRef(true);
  useEffect(() => {
    // Strict Mode runs the cleanup once right after mounting, so the flag must be set again.
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return () => isMounted.current;
}
