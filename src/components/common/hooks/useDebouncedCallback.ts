import debounce from "es-toolkit/compat/debounce";
import { type DependencyList, useLayoutEffect, useMemo, useRef } from "react";

type Options = { leading?: boolean; trailing?: boolean; maxWait?: number };

/**
 * A debounced function that always runs the latest callback. A run that is still due when the component goes
 * away happens all the same, so that delayed writes are not lost.
 */
export function useDebouncedCallback<Args extends unknown[]>(
  callback: (...args: Args) => void,
  _dependencies?: DependencyList,
  wait = 250,
  { leading = false, trailing = true, maxWait }: Options = {},
) {
  const latest = useRef(callback);
  useLayoutEffect(() => {
    latest.current = callback;
  });
  return useMemo(() => {
    // The library counts a `maxWait` that is merely present as 0.
    const options = maxWait === undefined ? { leading, trailing } : { leading, trailing, maxWait };
    return debounce((...args: Args) => latest.current(...args), wait, options);
  }, [wait, leading, trailing, maxWait]);
}
