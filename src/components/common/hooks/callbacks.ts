import debounce from "es-toolkit/compat/debounce";
import { type DependencyList, useCallback, useLayoutEffect, useMemo, useRef, useState } from "react";

/** A function with a stable identity that calls the latest callback. */
export function useStableCallback<Args extends unknown[]>(callback?: (...args: Args) => void) {
  const latest = useRef(callback);
  useLayoutEffect(() => {
    latest.current = callback;
  });
  const stable = useCallback((...args: Args) => latest.current?.(...args), []);
  return callback && stable;
}

type Action = (...values: never[]) => unknown;

/** Functions with stable identities that call the latest ones, so that context consumers don't render again. */
export function useStableActions<Actions extends Record<keyof Actions, Action>>(actions: Actions): Actions {
  const latest = useRef(actions);
  useLayoutEffect(() => {
    latest.current = actions;
  });
  const [stable] = useState(
    () =>
      Object.fromEntries(
        (Object.keys(actions) as (keyof Actions)[]).map((name) => [
          name,
          (...values: never[]) => latest.current[name](...values),
        ]),
      ) as Actions,
  );
  return stable;
}

type Options = { leading?: boolean; trailing?: boolean; maxWait?: number };

/**
 * A debounced function that calls the latest callback. A pending call still runs after unmount, so that delayed
 * writes are not lost.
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
    // es-toolkit reads `maxWait: undefined` as 0.
    const options = maxWait === undefined ? { leading, trailing } : { leading, trailing, maxWait };
    return debounce((...args: Args) => latest.current(...args), wait, options);
  }, [wait, leading, trailing, maxWait]);
}
