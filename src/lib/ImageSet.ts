/** URLs of an image's variants. */
export type ImageSet = {
  gif600?: string;
  gif?: string;
  w600?: string;
  w200?: string;
  origin?: string;
};
