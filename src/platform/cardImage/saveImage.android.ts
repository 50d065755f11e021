import { File, Paths } from "expo-file-system";
import { PermissionsAndroid, Platform } from "react-native";
import type { SavedImage } from "./saveImage";

const { PERMISSIONS, RESULTS } = PermissionsAndroid;
/** Since Android 10 apps can save shared files without permission. */
const SCOPED_STORAGE_VERSION = 29;

async function requestPermission() {
  if (Number(Platform.Version) >= SCOPED_STORAGE_VERSION) return true;
  return (await PermissionsAndroid.request(PERMISSIONS.WRITE_EXTERNAL_STORAGE)) === RESULTS.GRANTED;
}

/** Saves the image in the "Download" folder. */
export async function saveImage({ name, base64 }: SavedImage): Promise<"downloaded" | "shared"> {
  if (!(await requestPermission())) throw new Error("Storage permission denied");
  const file = new File(Paths.cache, name);
  file.write(base64, { encoding: "base64" });
  const path = decodeURIComponent(file.uri.replace("file://", ""));
  const target = { name, parentFolder: "", mimeType: "image/png" };
  // Imported on demand, because it initialises its native module immediately.
  const { default: blobs } = await import("react-native-blob-util");
  await blobs.MediaCollection.copyToMediaStore(target, "Download", path);
  return "downloaded";
}
