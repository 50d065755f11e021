import { setBackgroundColorAsync } from "expo-system-ui";

/** Colours the system's window behind the app, which shows while the phone turns. */
export function setWindowColor(color: string) {
  setBackgroundColorAsync(color).catch(() => {});
}
