import type { Aspect, CropState, CropWindow } from "./CropState";

export const PREVIEW = { width: 280, height: 210 };
const LARGEST_WINDOW = { width: 260, height: 210 };

export function getCropWindowSize({ w, h }: Aspect): CropWindow {
  const height = Math.round((LARGEST_WINDOW.width * h) / w);
  return height > LARGEST_WINDOW.height
    ? {
        cropWindowWidth: Math.round((LARGEST_WINDOW.height * w) / h),
        cropWindowHeight: LARGEST_WINDOW.height,
      }
    : { cropWindowWidth: LARGEST_WINDOW.width, cropWindowHeight: height };
}

/** The picture's smallest size that covers the crop window. */
export function getFillSize(
  width: number,
  height: number,
  { cropWindowWidth, cropWindowHeight }: CropWindow,
) {
  const scale = Math.max(cropWindowWidth / width, cropWindowHeight / height);
  return { displayWidth: Math.round(width * scale), displayHeight: Math.round(height * scale) };
}

/** Keeps a side of the picture from entering the window. */
export function clampOffset(offset: number, pictureLength: number, windowLength: number) {
  "worklet";
  const most = Math.max(0, (pictureLength - windowLength) / 2);
  return Math.min(most, Math.max(-most, offset));
}

type Native = { imageNativeWidth: number; imageNativeHeight: number };

/** The part of the picture that the window shows, in whole pixels of the picture. */
export function getCropRegion({ imageNativeWidth, imageNativeHeight, ...crop }: Native & CropState) {
  const { displayWidth, displayHeight, scale } = crop;
  const cut = (native: number, display: number, window: number, offset: number) => {
    const length = Math.min(native, Math.max(1, Math.round(((window / scale) * native) / display)));
    const start = Math.round(((display / 2 - (window / 2 + offset) / scale) * native) / display);
    return { start: Math.min(native - length, Math.max(0, start)), length };
  };
  const across = cut(imageNativeWidth, displayWidth, crop.cropWindowWidth, crop.translateX);
  const down = cut(imageNativeHeight, displayHeight, crop.cropWindowHeight, crop.translateY);
  return { originX: across.start, originY: down.start, width: across.length, height: down.length };
}
