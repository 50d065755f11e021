import { useLayoutEffect, useRef, useState } from "react";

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
