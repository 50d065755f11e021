import * as SplashScreen from "expo-splash-screen";

/** Keeps the splash screen up until the app knows what to show. */
export function holdSplashScreen() {
  SplashScreen.setOptions({ fade: true, duration: 300 });
  SplashScreen.preventAutoHideAsync().catch(() => {});
}

export const hideSplashScreen = () => SplashScreen.hide();
