import { useCallback, useLayoutEffect, useRef } from "react";

/** One function for life that calls the latest: a parent that draws again doesn't make what holds it draw again. */
export function useStableCallback<Args extends unknown[]>(callback?: (...args: Args) => void) {
  const latest = useRef(callback);
  useLayoutEffect(() => {
    latest.current = callback;
  });
  const stable = useCallback((...args: Args) => latest.current?.(...args), []);
  return callback && stable;
}
