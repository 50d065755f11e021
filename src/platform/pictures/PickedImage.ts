export type PickedImage = {
  /** The picture's bytes as base64 text. */
  data?: string;
  width: number;
  height: number;
  /** In bytes. */
  size: number;
  mime: string;
};
