/**
 * Whether a picture is hosted by this backend. Pictures on other hosts are rejected, since their owners could track
 * users. Endpoints receive URLs as paths, see `storePictures`.
 */
export const isOwnPicture = (address: unknown): address is string =>
  typeof address === "string" && /^\/cdn\/[\w%./-]+$/.test(address) && !address.includes("..");
