import { File, Paths } from "expo-file-system";
import { Album, Asset, requestPermissionsAsync } from "expo-media-library";
import { PermissionsAndroid, Platform } from "react-native";
import { uuid } from "@/lib/uuid";
import { ENV } from "@/platform/env";
import type { MediaPermission } from "./records";

const { PERMISSIONS, RESULTS } = PermissionsAndroid;
const isAndroid = Platform.OS === "android";
/** From this version on an app may save its own pictures without asking. */
const isFree = isAndroid && Number(Platform.Version) >= ENV.ANDROID_13_SDK_VERSION;

const ANDROID_ANSWERS: Record<string, MediaPermission> = {
  [RESULTS.GRANTED]: "granted",
  [RESULTS.NEVER_ASK_AGAIN]: "blocked",
};

/** The system asks only people who haven't decided yet. */
async function askIos(): Promise<MediaPermission> {
  const { granted, canAskAgain } = await requestPermissionsAsync();
  if (granted) return "granted";
  return canAskAgain ? "denied" : "blocked";
}

const orUnavailable = (answer: Promise<MediaPermission>) =>
  answer.catch((): MediaPermission => "unavailable");

/** The device's photos. */
export const photoLibrary = {
  async checkPermission(): Promise<MediaPermission> {
    if (isFree) return "granted";
    if (!isAndroid) return orUnavailable(askIos());
    const check = PermissionsAndroid.check(PERMISSIONS.WRITE_EXTERNAL_STORAGE);
    return orUnavailable(check.then((isGranted) => (isGranted ? "granted" : "denied")));
  },

  async requestPermission(): Promise<MediaPermission> {
    if (isFree) return "granted";
    if (!isAndroid) return orUnavailable(askIos());
    const request = PermissionsAndroid.request(PERMISSIONS.WRITE_EXTERNAL_STORAGE);
    return orUnavailable(request.then((result) => ANDROID_ANSWERS[result] ?? "denied"));
  },

  /** Fetches a picture into the app's cache and gives its path. */
  async download(url: string, extension: string): Promise<string> {
    const file = await File.downloadFileAsync(url, new File(Paths.cache, `${uuid()}.${extension}`));
    return file.uri;
  },

  async save(path: string, albumName: string): Promise<void> {
    const album = await Album.get(albumName);
    if (album) await Asset.create(path, album);
    else await Album.create(albumName, [path]);
  },
};
