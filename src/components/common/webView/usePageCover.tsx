import { useState } from "react";
import { PageCover } from "./PageCover";

/** The cover of a page that loads, and the view's callbacks that drive it. */
export function usePageCover({ hasBar }: { hasBar?: boolean } = {}) {
  const [loaded, setLoaded] = useState(false);
  const [blockViewVisibility, setBlockViewVisibility] = useState(true);
  const hide = () => setBlockViewVisibility(false);
  return {
    cover: blockViewVisibility && <PageCover loaded={loaded} onHidden={hide} hasBar={hasBar} />,
    onLoadStart() {
      setLoaded(false);
      setBlockViewVisibility(true);
    },
    onLoadProgress(progress: number) {
      if (progress === 1) setLoaded(true);
    },
    /** Also for a page that never got so far: nobody is left in front of a cover. */
    onLoadEnd: () => setLoaded(true),
  };
}
