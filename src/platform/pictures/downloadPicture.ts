import { File, Paths } from "expo-file-system";

/** The bytes behind an address as base64 text. */
export async function downloadPicture(address: string, purpose: string): Promise<string> {
  const file = new File(Paths.cache, `${purpose}_${Date.now()}.jpg`);
  try {
    await File.downloadFileAsync(address, file);
    return await file.base64();
  } finally {
    try {
      file.delete();
    } catch {
      // Nothing arrived, or the system clears its cache.
    }
  }
}
