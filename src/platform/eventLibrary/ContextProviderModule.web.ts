/*
 * Gives the browser's values under the names that the phones' module uses. They are collected once
 * at loading, so `deviceType` keeps its first value when the window is resized.
 */
import { bundleId, deviceModel, isTablet, osVersion } from "@/platform/deviceInfo.web";
import { ENV } from "@/platform/env";

const constants = {
  packageName: bundleId,
  versionName: ENV.APP_VERSION,
  versionCode: "",
  deviceType: isTablet ? "tablet" : "mobile",
  deviceModel,
  deviceVendor: "",
  osName: deviceModel,
  osVersion,
  carrier: "",
};

export const ContextProviderModule = { getConstants: () => constants };
