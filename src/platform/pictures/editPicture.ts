/*
 * Crops, shrinks and encodes pictures with expo-image-manipulator. editPicture() draws once for
 * the crop and, if the result is too large, once more for the size, then saves it as a JPEG with
 * base64 text. Contexts are released by drawPicture(), rendered pictures by whoever asked for
 * them.
 */
import {
  ImageManipulator,
  type ImageManipulatorContext,
  type ImageRef,
  SaveFormat,
} from "expo-image-manipulator";
import { addWhiteGround } from "./addWhiteGround";

export const JPEG_QUALITY = 0.9;

type Size = { width: number; height: number };
type Region = { originX: number; originY: number; width: number; height: number };
export type PictureEdit = { region?: Region; within?: Size };
type Jpeg = Size & { data: string };

export const drawPicture = async (
  source: string | ImageRef,
  edit?: (context: ImageManipulatorContext) => unknown,
) => {
  const context = ImageManipulator.manipulate(source);
  try {
    edit?.(context);
    return await context.renderAsync();
  } finally {
    context.release();
  }
};

/**
 * Draws a picture anew as a JPEG: upright, whatever its camera noted about the way it was held. Throws when it
 * can't be read.
 */
export async function editPicture(source: string, { region, within }: PictureEdit = {}): Promise<Jpeg> {
  let picture = await drawPicture(source, (context) => region && context.crop(region));
  try {
    // The tighter side decides: 4000 × 3000 within 1000 × 1000 gives 0.25, so 1000 × 750. Smaller
    // pictures are never enlarged.
    const scale = within ? Math.min(within.width / picture.width, within.height / picture.height) : 1;
    if (scale < 1) {
      const large = picture;
      // Keeps very narrow pictures at one pixel at least, where rounding would give 0.
      const width = Math.max(1, Math.round(large.width * scale));
      const height = Math.max(1, Math.round(large.height * scale));
      picture = await drawPicture(large, (context) => context.resize({ width, height }));
      // From here on `picture` is the small one, which the finally block releases.
      large.release();
    }
    addWhiteGround(picture);
    const {
      base64 = "",
      width,
      height,
    } = await picture.saveAsync({
      format: SaveFormat.JPEG,
      compress: JPEG_QUALITY,
      base64: true,
    });
    return { data: base64, width, height };
  } finally {
    picture.release();
  }
}
