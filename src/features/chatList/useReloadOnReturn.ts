import { useEffect, useEffectEvent, useRef } from "react";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";

type List = { refetch: (options: { cancelRefetch: boolean }) => unknown };

/** Loads a list anew when its screen or tab comes to the front again. The first time it loads by itself. */
export function useReloadOnReturn(list: List, isActive = true) {
  const isFocused = useIsScreenFocused();
  const wasShown = useRef(false);
  // What has made the list stale may have begun to load it already.
  const reload = useEffectEvent(() => void list.refetch({ cancelRefetch: false }));
  useEffect(() => {
    if (!isFocused) return;
    if (wasShown.current && isActive) reload();
    wasShown.current = true;
  }, [isFocused, isActive]);
}
