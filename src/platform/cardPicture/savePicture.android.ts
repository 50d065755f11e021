import { File, Paths } from "expo-file-system";
import type { SavedPicture } from "./SavedPicture";

/** Into the device's shared "Download" collection. */
export async function savePicture({ name, base64 }: SavedPicture): Promise<"downloaded" | "shared"> {
  const file = new File(Paths.cache, name);
  file.write(base64, { encoding: "base64" });
  const path = decodeURIComponent(file.uri.replace("file://", ""));
  const target = { name, parentFolder: "", mimeType: "image/png" };
  // Looks for its native half at once: only who saves a card needs it.
  const { default: blobs } = await import("react-native-blob-util");
  await blobs.MediaCollection.copyToMediaStore(target, "Download", path);
  return "downloaded";
}
