import type { ImageSet } from "@/lib/ImageSet";
import { getPictures } from "../content/workParts";

const getSmall = (path: string) => path.replace(/(?:_w\d+)?(\.\w+)$/, "_w200$1");

/** The chosen picture, else a landscape of its own: no work is without a face. */
export const getCover = (workId: string, cover: string, shape: "square" | "portrait" = "square"): ImageSet =>
  cover ? { origin: cover, w600: cover, w200: getSmall(cover) } : getPictures("stories", workId, shape);
