import { Image } from "expo-image";

export async function clearImageCaches(): Promise<void> {
  await Promise.allSettled([Image.clearMemoryCache(), Image.clearDiskCache()]);
}

/** Returns false if the image can't be loaded. */
export const preloadImage = (url: string): Promise<boolean> => Image.prefetch(url);
