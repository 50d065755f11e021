import * as SplashScreen from "expo-splash-screen";
import { setBackgroundColorAsync } from "expo-system-ui";
import { Alert, Appearance } from "react-native";

export function holdSplashScreen() {
  SplashScreen.setOptions({ fade: true, duration: 300 });
  SplashScreen.preventAutoHideAsync().catch(() => {});
}

export const hideSplashScreen = () => SplashScreen.hide();

/** Theme of the keyboard, alerts and system bars. */
export const setSystemTheme = (theme: "system" | "light" | "dark") =>
  Appearance.setColorScheme(theme === "system" ? "unspecified" : theme);

/** Background of the window, visible while the phone rotates. */
export function setWindowColor(color: string) {
  setBackgroundColorAsync(color).catch(() => {});
}

/** With `onConfirm` the alert also has a cancel button. */
export const systemAlert = (title: string, message: string, onConfirm?: () => void) =>
  Alert.alert(
    title,
    message,
    onConfirm && [
      { text: "취소", style: "cancel" },
      { text: "확인", onPress: onConfirm },
    ],
  );
