import { NavigationRouteContext } from "@react-navigation/native";
import { useContext, useEffect, useState } from "react";

const MOMENT_MS = 400;

/** The screens where somebody has been told already that they wait. */
const lateScreens: (string | undefined)[] = [];

/**
 * True once something has been waited for so long that it is worth a word: most comes sooner, and would flicker. What
 * takes the place of another wait goes on with it.
 */
export function useIsLate(): boolean {
  const screen = useContext(NavigationRouteContext)?.key;
  const [isLate, setLate] = useState(() => lateScreens.includes(screen));
  useEffect(() => {
    if (!isLate) {
      const timer = setTimeout(setLate, MOMENT_MS, true);
      return () => clearTimeout(timer);
    }
    lateScreens.push(screen);
    return () => void lateScreens.splice(lateScreens.indexOf(screen), 1);
  }, [isLate, screen]);
  return isLate;
}
