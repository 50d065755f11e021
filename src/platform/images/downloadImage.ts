import { File, Paths } from "expo-file-system";

/** Returns the image as base64. */
export async function downloadImage(url: string, purpose: string): Promise<string> {
  const file = new File(Paths.cache, `${purpose}_${Date.now()}.jpg`);
  try {
    await File.downloadFileAsync(url, file);
    return await file.base64();
  } finally {
    try {
      file.delete();
    } catch {
      // The download failed, or the system clears its cache itself.
    }
  }
}
