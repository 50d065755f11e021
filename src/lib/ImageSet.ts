/** The variants of one picture, each an address. */
export type ImageSet = {
  gif600?: string;
  gif?: string;
  w600?: string;
  w200?: string;
  origin?: string;
};
