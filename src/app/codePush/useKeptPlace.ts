import type { NavigationState } from "@react-navigation/native";
import { useEffect, useLayoutEffect, useRef } from "react";
import { interruption } from "@/navigation/interruption";
import { openExternal } from "@/services/links/openExternal";
import { navigationRef } from "@/services/navigation/navigationRef";

/** An update that fails gives the screens back: the reader is where they were, or where a link meant to lead. */
export function useKeptPlace(isAway: boolean) {
  const place = useRef<NavigationState>(undefined);
  // The navigator has left the tree by now, but its state goes a moment later.
  useLayoutEffect(() => {
    if (isAway) place.current = navigationRef.getRootState();
  }, [isAway]);

  useEffect(() => {
    if (isAway || !place.current) return;
    navigationRef.resetRoot(place.current);
    place.current = undefined;
    const link = interruption.takeLink();
    if (link) void openExternal(link);
  }, [isAway]);
}
