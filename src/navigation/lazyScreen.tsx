import { type ComponentType, use } from "react";

// biome-ignore lint/suspicious/noExplicitAny: a screen reads its params through useRootRoute, not as props
type Screen = ComponentType<any>;
type Load = () => Promise<{ default: Screen }>;

/**
 * A screen whose code is fetched when it is first shown. Unlike React.lazy it tries again after a fetch
 * that failed, and a screen seen before draws at once.
 */
export function lazyScreen(load: Load): Screen {
  let pending: Promise<Screen> | undefined;
  let loaded: Screen | undefined;

  return function LazyScreen(props: object) {
    if (!loaded) {
      pending ??= load().then(
        (module) => {
          loaded = module.default;
          return loaded;
        },
        (error) => {
          pending = undefined;
          throw error;
        },
      );
    }
    const Screen = loaded ?? use(pending as Promise<Screen>);
    return <Screen {...props} />;
  };
}
