import type { ImageSet } from "@/lib/ImageSet";
import { getPictures } from "../content/workParts";
import { getSizes } from "../pictures/settings";

/** The chosen picture, else a landscape of its own: no work is without a face. */
export const getCover = (workId: string, cover: string, shape: "square" | "portrait" = "square"): ImageSet =>
  cover ? getSizes(cover) : getPictures("stories", workId, shape);
