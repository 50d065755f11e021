import type { ImageSet } from "@/lib/ImageSet";

/** URLs of a picture's sizes. */
export const getSizes = (path: string): ImageSet => ({
  origin: path,
  w600: path,
  w200: path.replace(/(?:_w\d+)?(\.\w+)$/, "_w200$1"),
});
