/*
 * Loads the code of screens and background components on demand. A screen shows a loading view
 * until its code is there, and a failed load ends in the error boundary around it. A background
 * component shows nothing and keeps trying.
 */
import { NavigationContext } from "@react-navigation/native";
import { type ComponentType, useContext, useEffect, useState } from "react";
import { useScreenFocus } from "@/components/common/layers/focus";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListLoading, useIsDelayed } from "@/components/common/lists/ListLoading";
import { reloadOutdatedPage } from "@/platform/restartApp";
import { NetworkErrorBoundary } from "./NetworkErrorBoundary";

/** Shown while a screen's code loads. After a delay it offers a way back. */
export function ScreenLoading() {
  // Read from the context directly, as it gives undefined outside a navigator instead of throwing.
  const navigation = useContext(NavigationContext);
  const isLate = useIsDelayed();
  const isTab = navigation?.getState().type === "tab";
  return (
    <ScreenLayout>
      {isLate && !isTab && navigation?.canGoBack() && <TopNavigation back />}
      <ListLoading />
    </ScreenLayout>
  );
}

type State<Props> = { Screen?: ComponentType<Props>; error?: unknown };

/**
 * Loads a screen's code when it is first shown, or earlier by `preload`. Unlike with `React.lazy`, a failed
 * load is tried again on the next visit.
 */
export function lazyScreen<Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) {
  // Shared by all instances of this screen, so its code is awaited only until the first success. A
  // failed load leaves it undefined, and the next call tries again.
  let loaded: ComponentType<Props> | undefined;
  const preload = async () => {
    loaded ??= (await load()).default;
    return loaded;
  };

  function Content(props: Props) {
    // Code that is already loaded renders at once, without a loading view.
    const [{ Screen, error }, setState] = useState<State<Props>>({ Screen: loaded });
    const isLoaded = Screen !== undefined;
    useScreenFocus(isLoaded);
    useEffect(() => {
      if (isLoaded) return;
      preload().then(
        (Screen) => setState({ Screen }),
        async (error) => {
          // The loading view stays if this returns true; otherwise the error is stored for the
          // next render.
          if (!(await reloadOutdatedPage())) setState({ error });
        },
      );
    }, [isLoaded]);

    // Boundaries don't catch rejected promises, so the error is thrown while rendering. After a
    // reset, Content mounts with fresh state and loads again.
    if (error) throw error;
    return Screen ? <Screen {...props} /> : <ScreenLoading />;
  }

  // The boundary has to be outside Content, since it catches only what is thrown below it.
  const LazyScreen = (props: Props) => (
    <NetworkErrorBoundary>
      <Content {...props} />
    </NetworkErrorBoundary>
  );
  return Object.assign(LazyScreen, { preload });
}

export type LazyScreen = ReturnType<typeof lazyScreen<object>>;

const RETRY_MS = 30_000;

/** A component whose code loads in the background. Renders nothing until then. */
export function lazyComponent(load: () => Promise<{ default: ComponentType }>) {
  return function LateComponent() {
    const [Loaded, setLoaded] = useState<ComponentType>();
    useEffect(() => {
      let isWanted = true;
      let timer: ReturnType<typeof setTimeout>;
      // The component is wrapped in a function for setLoaded, because React would otherwise call
      // it as a state updater.
      const fetchCode = () =>
        void load().then(
          (module) => isWanted && setLoaded(() => module.default),
          () => {
            if (isWanted) timer = setTimeout(fetchCode, RETRY_MS);
          },
        );
      fetchCode();
      return () => {
        // Stops a load still under way from setting state or starting a new timer after
        // unmounting; clearTimeout only ends a retry already planned.
        isWanted = false;
        clearTimeout(timer);
      };
    }, []);
    return Loaded ? <Loaded /> : null;
  };
}
