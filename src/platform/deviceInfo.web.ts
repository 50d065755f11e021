import { uuid } from "@/lib/uuid";
import { keyValueStorage } from "./storage/keyValueStorage";

const TABLET_WIDTH = 600;
const KEY = "device-id";

/** The app is known by its Android name here too. */
export const bundleId = "com.zorli.character";
export const isTablet = Math.min(window.innerWidth, window.innerHeight) >= TABLET_WIDTH;
export const deviceModel = "browser";
export const deviceType = "browser";
export const osVersion = "0";

export async function getUniqueDeviceId(): Promise<string> {
  const known = keyValueStorage.getString(KEY);
  if (known) return known;
  const id = uuid();
  keyValueStorage.set(KEY, id);
  return id;
}
