import { File, Paths } from "expo-file-system";
import { shareAsync } from "expo-sharing";
import type { SavedPicture } from "./SavedPicture";

/** The system's sheet offers to keep it or to send it on. */
export async function savePicture({ name, base64 }: SavedPicture): Promise<"downloaded" | "shared"> {
  const file = new File(Paths.cache, name);
  file.write(base64, { encoding: "base64" });
  await shareAsync(file.uri, { mimeType: "image/png" });
  return "shared";
}
