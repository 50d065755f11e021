import "@/platform/dragStrips";
import "@/platform/installRandom";
import "./src/platform/isUsingKeyboard";
import "@/platform/keepListsDrawing";
import "expo";
import { AppRegistry, Platform } from "react-native";
import { setBackgroundPushHandler } from "@/platform/pushMessaging";
import { holdSplashScreen } from "@/platform/splashScreen";
import { Analytics } from "@/services/analytics/Analytics";
import { HeadlessCheck } from "./src/app/Root";

const NAME = "zorlicharacter";

holdSplashScreen();
setBackgroundPushHandler((message) => Analytics.logEvent("noti_receive", message));
AppRegistry.registerComponent(NAME, () => HeadlessCheck);

if (Platform.OS === "web") {
  AppRegistry.runApplication(NAME, { rootTag: document.getElementById("root") });
}
