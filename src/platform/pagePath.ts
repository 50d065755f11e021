import { Platform } from "react-native";

/** The path of the page's address; empty on a phone. */
export const getPagePath = () => (Platform.OS === "web" ? window.location.pathname : "");

/** The next navigation container begins at the start screen. */
export function resetPagePath() {
  if (Platform.OS === "web") window.history.replaceState(null, "", "/");
}
