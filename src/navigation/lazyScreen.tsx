import { type ComponentType, useEffect, useState } from "react";
import { View } from "@/components/common/design/View";

// biome-ignore lint/suspicious/noExplicitAny: a screen reads its params through useRootRoute, not as props
type Screen = ComponentType<any>;
type State = { Screen?: Screen; error?: unknown };

/**
 * A screen whose code is fetched when it is first shown, or earlier by `preload`. Unlike with React.lazy, a
 * fetch that failed is tried again at the next showing, and nothing waits for a fallback to have been seen.
 */
export function lazyScreen(load: () => Promise<{ default: Screen }>) {
  let loaded: Screen | undefined;
  const preload = async () => {
    loaded ??= (await load()).default;
    return loaded;
  };

  function LazyScreen(props: object) {
    const [{ Screen, error }, setState] = useState<State>({ Screen: loaded });
    const isLoaded = Screen !== undefined;
    useEffect(() => {
      if (isLoaded) return;
      preload().then(
        (Screen) => setState({ Screen }),
        (error) => setState({ error }),
      );
    }, [isLoaded]);

    if (error) throw error;
    return Screen ? <Screen {...props} /> : <View flex bg="background" />;
  }
  return Object.assign(LazyScreen, { preload });
}

export type LazyScreen = ReturnType<typeof lazyScreen>;
