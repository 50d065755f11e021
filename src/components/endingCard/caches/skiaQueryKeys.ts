/*
 * Defines how card images and Lottie files are fetched and under which keys they are cached.
 */
import { preloadImage } from "@/platform/imageCache";
import { createQueryKeys } from "@/services/query/createQueryKeys";
import type { LottieFile } from "./LottieFile";

async function fetchImage(address: string) {
  // A query fails only when its function throws, so a false result has to become an error.
  if (!(await preloadImage(address))) throw new Error(`Failed to decode image: ${address}`);
  return true;
}

async function fetchLottie(address: string): Promise<LottieFile> {
  const text = await (await fetch(address)).text();
  try {
    const file = JSON.parse(text);
    // A file without layers, frame rate or width reaches the throw below, like text that isn't
    // JSON. The rate and width are later used as divisors.
    if (file.layers && file.fr && file.w) return file;
  } catch {
    // An error page, perhaps.
  }
  throw new Error(`Failed to parse Lottie: ${address}`);
}

export const skiaQueryKeys = createQueryKeys("@skia", {
  fetchImage: (address: string) => ({ queryKey: [address], queryFn: () => fetchImage(address) }),
  fetchLottie: (address: string) => ({ queryKey: [address], queryFn: () => fetchLottie(address) }),
});

/** What was loaded once stays until the cache is cleared, as it is. */
export const keptForGood = { staleTime: Infinity, gcTime: Infinity, structuralSharing: false } as const;
