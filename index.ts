/*
 * Starts the app: holds the splash screen, sets the handler that logs pushes received in the
 * background, and registers the root component. The polyfills are imported first, so that they run
 * before the other modules.
 */
import "@/platform/polyfills";
import "@/platform/isUsingKeyboard";
import "@/platform/mouse";
import "expo";
import { AppRegistry, Platform } from "react-native";
import { HeadlessCheck } from "@/app/Root";
import { setBackgroundPushHandler } from "@/platform/pushMessaging";
import { holdSplashScreen } from "@/platform/systemUi";
import { Analytics } from "@/services/analytics/Analytics";

const NAME = "zorlicharacter";

holdSplashScreen();
setBackgroundPushHandler((message) => Analytics.logEvent("noti_receive", message));
AppRegistry.registerComponent(NAME, () => HeadlessCheck);

// Browsers have no native project that starts the registered component.
if (Platform.OS === "web") {
  AppRegistry.runApplication(NAME, { rootTag: document.getElementById("root") });
}
