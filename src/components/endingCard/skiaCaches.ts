/*
 * Loads card images and Lottie files through React Query and keeps them for the life of the cache.
 * Images are only preloaded, so their queries hold just true, while the Lottie queries hold the
 * parsed file. Components that ask for the same address share one entry.
 */
import { createQueryKeys } from "@lukemorales/query-key-factory";
import { useQuery } from "@tanstack/react-query";
import type { AnimationFile } from "@/platform/Animation";
import { preloadImage } from "@/platform/imageCache";

/** The properties of a Lottie file that are used here. */
type LottieFile = AnimationFile & { fr: number; ip: number; op: number; w: number; h: number };

export const getFrames = ({ ip, op }: LottieFile) => op - ip;
/**
 * With ip 0, op 90 and fr 30 this is 90 / 30 * 1000 = 3000 ms.
 */
export const getDurationMs = (file: LottieFile) => (getFrames(file) / file.fr) * 1000;

async function fetchImage(address: string) {
  // Throwing marks the query as failed; a returned false would count as loaded.
  if (!(await preloadImage(address))) throw new Error(`Failed to decode image: ${address}`);
  return true;
}

async function fetchLottie(address: string): Promise<LottieFile> {
  const text = await (await fetch(address)).text();
  try {
    const file = JSON.parse(text);
    // Valid JSON that isn't a usable animation also ends in the error below, before anything
    // divides by its fr or w.
    if (file.layers && file.fr && file.w) return file;
  } catch {
    // The server may answer with an HTML error page.
  }
  throw new Error(`Failed to parse Lottie: ${address}`);
}

const skiaQueryKeys = createQueryKeys("@skia", {
  fetchImage: (address: string) => ({ queryKey: [address], queryFn: () => fetchImage(address) }),
  fetchLottie: (address: string) => ({ queryKey: [address], queryFn: () => fetchLottie(address) }),
});

/**
 * Entries neither go stale nor get collected when unused, and turning off structural sharing
 * stores the parsed file without comparing it to earlier data.
 */
const cacheForever = { staleTime: Infinity, gcTime: Infinity, structuralSharing: false } as const;

/** Preloads a card's image. */
export const useSkiaImageCache = (address = "") =>
  useQuery({ ...skiaQueryKeys.fetchImage(address), ...cacheForever, enabled: address !== "" });

/**
 * Without an address the query is disabled: its data stays undefined and isLoading is false.
 */
export const useSkiaLottieCache = (address = "") =>
  useQuery({ ...skiaQueryKeys.fetchLottie(address), ...cacheForever, enabled: address !== "" });
