import type { ImageSet } from "@/lib/ImageSet";

/** The variants in which one picture answers. */
export const getSizes = (path: string): ImageSet => ({
  origin: path,
  w600: path,
  w200: path.replace(/(?:_w\d+)?(\.\w+)$/, "_w200$1"),
});
