import { useSyncExternalStore } from "react";
import { AppState } from "react-native";

function subscribe(onChange: () => void) {
  const subscription = AppState.addEventListener("change", onChange);
  return () => subscription.remove();
}

/** Whether the app is in front; in a browser, whether its tab is. */
export const useIsAppActive = () => useSyncExternalStore(subscribe, () => AppState.currentState === "active");
