/*
 * Describes the phone, the installed app and its browser agent. The constants are read once while
 * the module loads, while the device ID and the web view's agent are asked for with each call.
 * Missing values get a fallback, so callers don't have to handle null.
 */
import * as Application from "expo-application";
import Constants from "expo-constants";
import * as ExpoDevice from "expo-device";
import { Platform } from "react-native";
import { ENV, PLATFORM } from "./env";

export const bundleId = Application.applicationId ?? "unknown";
export const isTablet = ExpoDevice.deviceType === ExpoDevice.DeviceType.TABLET;
export const deviceModel = ExpoDevice.modelId ?? ExpoDevice.modelName ?? "unknown";
export const deviceType = ExpoDevice.deviceName ?? deviceModel;
/**
 * `Platform.Version` is a number on Android, the API level, hence the conversion.
 */
export const osVersion = ExpoDevice.osVersion ?? String(Platform.Version);

/**
 * On iOS the result is "unknown" when the system has no vendor ID to give, so that text doesn't
 * identify one phone.
 */
export async function getUniqueDeviceId(): Promise<string> {
  if (Platform.OS === "android") return Application.getAndroidId();
  return (await Application.getIosIdForVendorAsync()) ?? "unknown";
}

/** Version and build number: "3.1.0 (412)". */
export const getInstalledVersion = () =>
  `${Application.nativeApplicationVersion ?? ENV.APP_VERSION} (${Application.nativeBuildVersion ?? 0})`;

const FIXED_AGENTS = {
  android:
    "Mozilla/5.0 (Linux; Android 14) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/121.0.0.0 Mobile Safari/537.36",
  ios: "Mozilla/5.0 (iPhone; CPU iPhone OS 17_0 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/17.0 Mobile/15E148 Safari/604.1",
};

/** For use before `getUserAgent` resolves. */
export const fixedUserAgent = FIXED_AGENTS[PLATFORM];

export const getUserAgent = async (): Promise<string> =>
  (await Constants.getWebViewUserAgentAsync()) ?? fixedUserAgent;

const { DeviceType } = ExpoDevice;
/**
 * Partial, because the library also has an unknown type. That one isn't in the table and becomes
 * an empty text.
 */
const DEVICE_TYPES: Partial<Record<ExpoDevice.DeviceType, string>> = {
  [DeviceType.PHONE]: "mobile",
  [DeviceType.TABLET]: "tablet",
  [DeviceType.DESKTOP]: "desktop",
  [DeviceType.TV]: "tv",
};

/**
 * Missing values are empty here, not "unknown" as in the constants above. Only `packageName`
 * shares that fallback.
 */
const eventConstants = {
  packageName: bundleId,
  versionName: Application.nativeApplicationVersion ?? "",
  versionCode: Application.nativeBuildVersion ?? "",
  deviceType: DEVICE_TYPES[ExpoDevice.deviceType ?? DeviceType.UNKNOWN] ?? "",
  deviceModel: ExpoDevice.modelName ?? "",
  deviceVendor: ExpoDevice.manufacturer ?? "",
  osName: ExpoDevice.osName ?? "",
  osVersion: ExpoDevice.osVersion ?? "",
  /** Reading it needs a permission. */
  carrier: "",
};

/** Device information for the event library. */
export const ContextProviderModule = { getConstants: () => eventConstants };
