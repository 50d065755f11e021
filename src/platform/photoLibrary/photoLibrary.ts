import { File, Paths } from "expo-file-system";
import { SaveFormat } from "expo-image-manipulator";
import { Album, Asset, getPermissionsAsync, requestPermissionsAsync } from "expo-media-library";
import { PermissionsAndroid, Platform } from "react-native";
import { uuid } from "@/lib/uuid";
import { ENV } from "@/platform/env";
import { drawPicture } from "@/platform/pictures/editPicture";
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
  // Its settings can also allow adding alone.
  if (granted || (await getPermissionsAsync(true)).granted) return "granted";
  return canAskAgain ? "denied" : "blocked";
}

/** iPhones show their albums only to apps that may see every photo. */
const mayUseAlbums = async () => isAndroid || (await getPermissionsAsync()).accessPrivileges === "all";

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
    const file = await File.downloadFileAsync(url, new File(Paths.cache, uuid()));
    try {
      // Drawn anew: iPhones refuse a picture that isn't what its name says.
      const picture = await drawPicture(file.uri);
      const { uri } = await picture.saveAsync({
        format: extension === "png" ? SaveFormat.PNG : SaveFormat.JPEG,
      });
      picture.release();
      return uri;
    } finally {
      file.delete();
    }
  },

  async save(path: string, albumName: string): Promise<void> {
    const hasAlbums = await mayUseAlbums();
    const album = hasAlbums && (await Album.get(albumName));
    if (album) await Asset.create(path, album);
    else if (hasAlbums) await Album.create(albumName, [path]);
    else await Asset.create(path);
  },
};
