/*
 * Does the arithmetic of an image cropper and hands the result to the image editor. An aspect
 * ratio gives the crop window, the window gives the image's size at zoom 1, and dragging is
 * limited by how far the image sticks out. The final step undoes zoom and offset to find the same
 * area in the image's own pixels, which is then cut out.
 */
import { editImage } from "@/platform/images/editImage";

export type Aspect = { w: number; h: number };

export type CropWindow = { cropWindowWidth: number; cropWindowHeight: number };

/** The image's position behind the crop window, in points. */
export type CropState = CropWindow & {
  /** The image's size at zoom 1. */
  displayWidth: number;
  displayHeight: number;
  scale: number;
  /** Offset of the image's centre from the window's centre. */
  translateX: number;
  translateY: number;
};

export const PREVIEW = { width: 280, height: 210 };
const LARGEST_WINDOW = { width: 260, height: 210 };

export function getCropWindowSize({ w, h }: Aspect): CropWindow {
  // Tries the full width first and falls back to the full height. 16:9 gives 260 by 146, while 1:1
  // would need a height of 260 and so becomes 210 by 210.
  const height = Math.round((LARGEST_WINDOW.width * h) / w);
  return height > LARGEST_WINDOW.height
    ? {
        cropWindowWidth: Math.round((LARGEST_WINDOW.height * w) / h),
        cropWindowHeight: LARGEST_WINDOW.height,
      }
    : { cropWindowWidth: LARGEST_WINDOW.width, cropWindowHeight: height };
}

/** The image's smallest size that covers the crop window. */
export function getFillSize(
  width: number,
  height: number,
  { cropWindowWidth, cropWindowHeight }: CropWindow,
) {
  // The larger ratio covers both sides; the smaller would leave a gap. 4000 by 3000 in a 210 by
  // 210 window gives 0.07, so 280 by 210.
  const scale = Math.max(cropWindowWidth / width, cropWindowHeight / height);
  return { displayWidth: Math.round(width * scale), displayHeight: Math.round(height * scale) };
}

/** Keeps the image's edges outside the window. */
export function clampOffset(offset: number, imageLength: number, windowLength: number) {
  "worklet";
  // An image of 280 in a window of 210 may move 35 either way. One smaller than the window gets 0
  // and stays centred.
  const most = Math.max(0, (imageLength - windowLength) / 2);
  return Math.min(most, Math.max(-most, offset));
}

type Native = { imageNativeWidth: number; imageNativeHeight: number };

/** The visible region in image pixels. */
export function getCropRegion({ imageNativeWidth, imageNativeHeight, ...crop }: Native & CropState) {
  const { displayWidth, displayHeight, scale } = crop;
  const cut = (native: number, display: number, window: number, offset: number) => {
    // With native 4000, display 280, window 210, zoom 1 and no offset, the length is 3000 and the
    // start 500. An offset of 35 moves the image right, which brings the start to 0.
    const length = Math.min(native, Math.max(1, Math.round(((window / scale) * native) / display)));
    const start = Math.round(((display / 2 - (window / 2 + offset) / scale) * native) / display);
    // Rounding can push the region a pixel over the edge, so the start is held within what the
    // length leaves.
    return { start: Math.min(native - length, Math.max(0, start)), length };
  };
  const across = cut(imageNativeWidth, displayWidth, crop.cropWindowWidth, crop.translateX);
  const down = cut(imageNativeHeight, displayHeight, crop.cropWindowHeight, crop.translateY);
  return { originX: across.start, originY: down.start, width: across.length, height: down.length };
}

const MAX_SIDE = 2048;

type Options = CropState & { base64: string; imageNativeWidth: number; imageNativeHeight: number };

/** The visible region as base64, or "" when cropping fails. */
export async function cropImageToBase64({ base64, ...crop }: Options): Promise<string> {
  try {
    const within = { width: MAX_SIDE, height: MAX_SIDE };
    const source = `data:image/jpeg;base64,${base64}`;
    // The await has to stay inside the try, or a rejected edit would reach the caller instead of
    // becoming "".
    return (await editImage(source, { region: getCropRegion(crop), within })).data;
  } catch {
    return "";
  }
}
