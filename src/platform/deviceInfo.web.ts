/*
 * Gives browsers the same exports as the phones' module, with fixed texts for the model, type and
 * system version. The device ID is a generated one that is kept in the storage.
 */
import { uuid } from "@/lib/uuid";
import { ENV } from "./env";
import { keyValueStorage } from "./storage/keyValueStorage";

const TABLET_WIDTH = 600;
const DEVICE_ID_KEY = "device-id";

export const bundleId = "com.zorli.character";
/**
 * The shorter side counts, so turning the screen changes nothing: 844 x 390 is no tablet, 1280 x
 * 800 is one. Measured once, when the module loads.
 */
export const isTablet = Math.min(window.innerWidth, window.innerHeight) >= TABLET_WIDTH;
export const deviceModel = "browser";
export const deviceType = "browser";
export const osVersion = "0";

/**
 * Later calls return the first ID for as long as the storage keeps it.
 */
export async function getUniqueDeviceId(): Promise<string> {
  const existing = keyValueStorage.getString(DEVICE_ID_KEY);
  if (existing) return existing;
  const id = uuid();
  keyValueStorage.set(DEVICE_ID_KEY, id);
  return id;
}

export const getInstalledVersion = () => `${ENV.APP_VERSION} (0)`;

export const fixedUserAgent = navigator.userAgent;

export const getUserAgent = async () => navigator.userAgent;

const eventConstants = {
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

export const ContextProviderModule = { getConstants: () => eventConstants };
