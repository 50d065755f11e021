import * as Application from "expo-application";
import * as ExpoDevice from "expo-device";
import { Platform } from "react-native";

export const bundleId = Application.applicationId ?? "unknown";
export const isTablet = ExpoDevice.deviceType === ExpoDevice.DeviceType.TABLET;
export const deviceModel = ExpoDevice.modelId ?? ExpoDevice.modelName ?? "unknown";
export const deviceType = ExpoDevice.deviceName ?? deviceModel;
export const osVersion = ExpoDevice.osVersion ?? String(Platform.Version);

export async function getUniqueDeviceId(): Promise<string> {
  if (Platform.OS === "android") return Application.getAndroidId();
  return (await Application.getIosIdForVendorAsync()) ?? "unknown";
}
