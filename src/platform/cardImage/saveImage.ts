import { File, Paths } from "expo-file-system";
import { shareAsync } from "expo-sharing";

/** `name` includes the extension. */
export type SavedImage = { name: string; base64: string };

/** Opens the share sheet, which also saves images. */
export async function saveImage({ name, base64 }: SavedImage): Promise<"downloaded" | "shared"> {
  const file = new File(Paths.cache, name);
  file.write(base64, { encoding: "base64" });
  await shareAsync(file.uri, { mimeType: "image/png" });
  return "shared";
}
