import { type ComponentType, useEffect, useState } from "react";
import { useScreenFocus } from "@/components/common/layers/focus";
import { reloadOutdatedPage } from "@/platform/reloadOutdatedPage";
import { NetworkErrorBoundary } from "./NetworkErrorBoundary";
import { ScreenLoading } from "./ScreenLoading";

type State<Props> = { Screen?: ComponentType<Props>; error?: unknown };

/**
 * A screen whose code is fetched when it is first shown, or earlier by `preload`. Unlike with React.lazy, a
 * fetch that failed is tried again at the next showing, and nothing waits for a fallback to have been seen.
 * A screen that fails to load or to draw takes no other down.
 */
export function lazyScreen<Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) {
  let loaded: ComponentType<Props> | undefined;
  const preload = async () => {
    loaded ??= (await load()).default;
    return loaded;
  };

  function Content(props: Props) {
    const [{ Screen, error }, setState] = useState<State<Props>>({ Screen: loaded });
    const isLoaded = Screen !== undefined;
    useScreenFocus(isLoaded);
    useEffect(() => {
      if (isLoaded) return;
      preload().then(
        (Screen) => setState({ Screen }),
        async (error) => {
          if (!(await reloadOutdatedPage())) setState({ error });
        },
      );
    }, [isLoaded]);

    if (error) throw error;
    return Screen ? <Screen {...props} /> : <ScreenLoading />;
  }

  const LazyScreen = (props: Props) => (
    <NetworkErrorBoundary>
      <Content {...props} />
    </NetworkErrorBoundary>
  );
  return Object.assign(LazyScreen, { preload });
}

export type LazyScreen = ReturnType<typeof lazyScreen<object>>;
