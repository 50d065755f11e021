import { Image } from "expo-image";

export async function clearImageCaches(): Promise<void> {
  await Promise.allSettled([Image.clearMemoryCache(), Image.clearDiskCache()]);
}

/** False for what isn't there, or is no picture. */
export const preloadImage = (address: string): Promise<boolean> => Image.prefetch(address);
