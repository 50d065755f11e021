import { File, Paths } from "expo-file-system";
import { PermissionsAndroid, Platform } from "react-native";
import type { SavedPicture } from "./SavedPicture";

const { PERMISSIONS, RESULTS } = PermissionsAndroid;
/** From Android 10 on an app may add to shared folders without asking. */
const FIRST_FREE_VERSION = 29;

async function mayShareFiles() {
  if (Number(Platform.Version) >= FIRST_FREE_VERSION) return true;
  return (await PermissionsAndroid.request(PERMISSIONS.WRITE_EXTERNAL_STORAGE)) === RESULTS.GRANTED;
}

/** Into the device's shared "Download" collection. */
export async function savePicture({ name, base64 }: SavedPicture): Promise<"downloaded" | "shared"> {
  if (!(await mayShareFiles())) throw new Error("the shared folder may not be written to");
  const file = new File(Paths.cache, name);
  file.write(base64, { encoding: "base64" });
  const path = decodeURIComponent(file.uri.replace("file://", ""));
  const target = { name, parentFolder: "", mimeType: "image/png" };
  // Looks for its native half at once: only who saves a card needs it.
  const { default: blobs } = await import("react-native-blob-util");
  await blobs.MediaCollection.copyToMediaStore(target, "Download", path);
  return "downloaded";
}
