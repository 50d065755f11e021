/**
 * Whether a picture that an app names lies on our own image host. All others are refused: whoever looks at them
 * would load from a stranger's server. Endpoints get addresses as paths, see `storePictures`.
 */
export const isOwnPicture = (address: unknown): address is string =>
  typeof address === "string" && /^\/cdn\/[\w%./-]+$/.test(address) && !address.includes("..");
