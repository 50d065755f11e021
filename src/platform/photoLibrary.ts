import { File, Paths } from "expo-file-system";
import { SaveFormat } from "expo-image-manipulator";
import { Album, Asset, getPermissionsAsync, requestPermissionsAsync } from "expo-media-library";
import { PermissionsAndroid, Platform } from "react-native";
import { uuid } from "@/lib/uuid";
import { ENV } from "./env";
import { renderImage } from "./images/editImage";

/** "limited" also allows saving. "denied" can be asked for again, "blocked" only changed in the settings. */
export type MediaPermission = "granted" | "limited" | "denied" | "blocked" | "unavailable";

const { PERMISSIONS, RESULTS } = PermissionsAndroid;
const isAndroid = Platform.OS === "android";
/** Android 13 and later don't ask for permission. */
const isAlwaysAllowed = isAndroid && Number(Platform.Version) >= ENV.ANDROID_13_SDK_VERSION;

const ANDROID_RESULTS: Record<string, MediaPermission> = {
  [RESULTS.GRANTED]: "granted",
  [RESULTS.NEVER_ASK_AGAIN]: "blocked",
};

async function requestIosPermission(): Promise<MediaPermission> {
  const { granted, canAskAgain } = await requestPermissionsAsync();
  // The user may only allow adding photos.
  if (granted || (await getPermissionsAsync(true)).granted) return "granted";
  return canAskAgain ? "denied" : "blocked";
}

/** On iOS, albums need access to all photos. */
const mayUseAlbums = async () => isAndroid || (await getPermissionsAsync()).accessPrivileges === "all";

const orUnavailable = (permission: Promise<MediaPermission>) =>
  permission.catch((): MediaPermission => "unavailable");

export const photoLibrary = {
  async checkPermission(): Promise<MediaPermission> {
    if (isAlwaysAllowed) return "granted";
    if (!isAndroid) return orUnavailable(requestIosPermission());
    const check = PermissionsAndroid.check(PERMISSIONS.WRITE_EXTERNAL_STORAGE);
    return orUnavailable(check.then((isGranted) => (isGranted ? "granted" : "denied")));
  },

  async requestPermission(): Promise<MediaPermission> {
    if (isAlwaysAllowed) return "granted";
    if (!isAndroid) return orUnavailable(requestIosPermission());
    const request = PermissionsAndroid.request(PERMISSIONS.WRITE_EXTERNAL_STORAGE);
    return orUnavailable(request.then((result) => ANDROID_RESULTS[result] ?? "denied"));
  },

  /** Downloads an image into the app's cache and returns its path. */
  async download(url: string, extension: string): Promise<string> {
    const file = await File.downloadFileAsync(url, new File(Paths.cache, uuid()));
    try {
      // Converted, because iOS rejects images with a wrong file extension.
      const image = await renderImage(file.uri);
      const { uri } = await image.saveAsync({
        format: extension === "png" ? SaveFormat.PNG : SaveFormat.JPEG,
      });
      image.release();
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
