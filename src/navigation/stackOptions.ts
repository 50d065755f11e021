import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { Device } from "@/platform/Device";

export const stackOptions: NativeStackNavigationOptions = {
  animation: "slide_from_right",
  headerShown: false,
  presentation: "card",
  orientation: Device.select({ mobile: "portrait", tablet: "default" }),
};
