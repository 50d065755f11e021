import { useRef } from "react";
import { wait } from "@/lib/wait";

const DOUBLE_PRESS_MS = 500;

/**
 * For what costs: runs one press at a time. Until its work is done, and for half a second at least, others count for
 * nothing, also before the next drawing.
 */
export function useOnePress() {
  const isHeld = useRef(false);
  return async (work: () => unknown): Promise<void> => {
    if (isHeld.current) return;
    isHeld.current = true;
    try {
      await Promise.all([work(), wait(DOUBLE_PRESS_MS)]);
    } finally {
      isHeld.current = false;
    }
  };
}
