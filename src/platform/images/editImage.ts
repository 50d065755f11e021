/*
 * Turns an image into a base64 JPEG, cropped and shrunk on request. The first render crops and
 * reveals the real size; a second one follows only if that size exceeds the limit. Each render
 * frees its own context, but the rendered image belongs to the caller, who has to release it.
 */
import {
  ImageManipulator,
  type ImageManipulatorContext,
  type ImageRef,
  SaveFormat,
} from "expo-image-manipulator";
import { Platform } from "react-native";

export const JPEG_QUALITY = 0.9;

type Size = { width: number; height: number };
type Region = { originX: number; originY: number; width: number; height: number };
export type ImageEdit = { region?: Region; within?: Size };
type Jpeg = Size & { data: string };

export const renderImage = async (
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

/** Browsers render the transparent parts of a JPEG black. */
function addWhiteBackground(image: ImageRef) {
  const { canvas } = image as ImageRef & { canvas?: HTMLCanvasElement };
  const context = canvas?.getContext("2d");
  if (!canvas || !context) return;
  // Paints behind the existing pixels. In the default mode the white would cover the picture.
  context.globalCompositeOperation = "destination-over";
  context.fillStyle = "#FFFFFF";
  context.fillRect(0, 0, canvas.width, canvas.height);
}

/** Converts an image to an upright JPEG without EXIF rotation. Throws if it can't be read. */
export async function editImage(source: string, { region, within }: ImageEdit = {}): Promise<Jpeg> {
  let image = await renderImage(source, (context) => region && context.crop(region));
  try {
    // The smaller ratio fits both sides: 4000 × 3000 within 1000 × 1000 gives min(0.25, 0.33) =
    // 0.25, so 1000 × 750. Smaller images aren't enlarged.
    const scale = within ? Math.min(within.width / image.width, within.height / image.height) : 1;
    if (scale < 1) {
      const large = image;
      // A strip of 5000 × 2 at scale 0.2 would otherwise get the height round(0.4) = 0.
      const width = Math.max(1, Math.round(large.width * scale));
      const height = Math.max(1, Math.round(large.height * scale));
      // If this throws, `image` is still the large one and `finally` releases it.
      image = await renderImage(large, (context) => context.resize({ width, height }));
      large.release();
    }
    if (Platform.OS === "web") addWhiteBackground(image);
    const {
      base64 = "",
      width,
      height,
    } = await image.saveAsync({
      format: SaveFormat.JPEG,
      compress: JPEG_QUALITY,
      base64: true,
    });
    return { data: base64, width, height };
  } finally {
    image.release();
  }
}
