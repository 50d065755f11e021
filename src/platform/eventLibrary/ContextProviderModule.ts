import * as Application from "expo-application";
import * as ExpoDevice from "expo-device";
import { bundleId } from "@/platform/deviceInfo";

const { DeviceType } = ExpoDevice;
const TYPES: Partial<Record<ExpoDevice.DeviceType, string>> = {
  [DeviceType.PHONE]: "mobile",
  [DeviceType.TABLET]: "tablet",
  [DeviceType.DESKTOP]: "desktop",
  [DeviceType.TV]: "tv",
};

const constants = {
  packageName: bundleId,
  versionName: Application.nativeApplicationVersion ?? "",
  versionCode: Application.nativeBuildVersion ?? "",
  deviceType: TYPES[ExpoDevice.deviceType ?? DeviceType.UNKNOWN] ?? "",
  deviceModel: ExpoDevice.modelName ?? "",
  deviceVendor: ExpoDevice.manufacturer ?? "",
  osName: ExpoDevice.osName ?? "",
  osVersion: ExpoDevice.osVersion ?? "",
  /** Told only to apps that ask for a permission. */
  carrier: "",
};

/** What the event library tells of the app and its device. */
export const ContextProviderModule = { getConstants: () => constants };
