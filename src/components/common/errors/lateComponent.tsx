import { type ComponentType, useEffect, useState } from "react";

const RETRY_MS = 30_000;

/** For what has nothing to show at first: its code is fetched beside the screens, until it is there. */
export function lateComponent(load: () => Promise<{ default: ComponentType }>) {
  return function LateComponent() {
    const [Loaded, setLoaded] = useState<ComponentType>();
    useEffect(() => {
      let isWanted = true;
      let timer: ReturnType<typeof setTimeout>;
      const fetchCode = () =>
        void load().then(
          (module) => isWanted && setLoaded(() => module.default),
          () => {
            if (isWanted) timer = setTimeout(fetchCode, RETRY_MS);
          },
        );
      fetchCode();
      return () => {
        isWanted = false;
        clearTimeout(timer);
      };
    }, []);
    return Loaded ? <Loaded /> : null;
  };
}
