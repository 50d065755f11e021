export type Aspect = { w: number; h: number };

export type CropWindow = { cropWindowWidth: number; cropWindowHeight: number };

/** Where a picture lies behind the crop window; lengths in points. */
export type CropState = CropWindow & {
  /** The picture's size at zoom 1. */
  displayWidth: number;
  displayHeight: number;
  scale: number;
  /** From the middle of the window to the middle of the picture. */
  translateX: number;
  translateY: number;
};
