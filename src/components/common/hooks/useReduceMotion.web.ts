import { useSyncExternalStore } from "react";

const query = matchMedia("(prefers-reduced-motion: reduce)");

const subscribe = (onChange: () => void) => {
  query.addEventListener("change", onChange);
  return () => query.removeEventListener("change", onChange);
};

/** Browsers don't reveal whether a screen reader runs. */
export const useReduceMotion = (): boolean => useSyncExternalStore(subscribe, () => query.matches);
