import debounce from "es-toolkit/compat/debounce";
import { type DependencyList, useCallback, useLayoutEffect, useMemo, useRef, useState } from "react";

/** One function for life that calls the latest: a parent that draws again doesn't make what holds it draw again. */
export function useStableCallback<Args extends unknown[]>(callback?: (...args: Args) => void) {
  const latest = useRef(callback);
  useLayoutEffect(() => {
    latest.current = callback;
  });
  const stable = useCallback((...args: Args) => latest.current?.(...args), []);
  return callback && stable;
}

type Action = (...values: never[]) => unknown;

/**
 * The same functions in every drawing, which do what the newest ones do: whoever takes an action from a context
 * isn't drawn again with every letter that somebody types.
 */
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
