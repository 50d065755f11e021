/*
 * Offers the phone's photo library methods in a browser, where saving means a download. download()
 * fetches the image, converts it if needed and returns an object URL; save() takes that URL,
 * clicks a link to it and revokes it later. A path can therefore be saved only once.
 */
import type { MediaPermission } from "./photoLibrary";

/** The browser reads the URL after the click. */
const REVOKE_DELAY_MS = 60_000;

/** Converts the image, for example from SVG. */
async function convertImage(source: Blob, extension: string): Promise<Blob> {
  const type = `image/${extension}`;
  // An image that already has the wanted type keeps its original bytes.
  if (source.type === type) return source;
  const image = new Image();
  const url = URL.createObjectURL(source);
  try {
    image.src = url;
    await image.decode();
    const canvas = document.createElement("canvas");
    canvas.width = image.naturalWidth;
    canvas.height = image.naturalHeight;
    canvas.getContext("2d")?.drawImage(image, 0, 0);
    const result = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, type));
    // toBlob passes null instead of throwing when it can't encode the canvas.
    if (!result) throw new Error("The image can't be converted");
    return result;
  } finally {
    // Runs after a failed decode too; the canvas has its own pixels by then.
    URL.revokeObjectURL(url);
  }
}

/** Browsers download the images. */
export const photoLibrary = {
  checkPermission: async (): Promise<MediaPermission> => "granted",
  requestPermission: async (): Promise<MediaPermission> => "granted",

  async download(url: string, extension: string): Promise<string> {
    const response = await fetch(url);
    if (!response.ok) throw new Error(`The image's server responded with ${response.status}`);
    return URL.createObjectURL(await convertImage(await response.blob(), extension));
  },

  async save(path: string, albumName: string): Promise<void> {
    const { type } = await (await fetch(path)).blob();
    const link = document.createElement("a");
    link.href = path;
    // The extension comes from the blob itself: image/png gives a name ending in .png.
    link.download = `${albumName}.${type.replace("image/", "")}`;
    link.click();
    setTimeout(() => URL.revokeObjectURL(path), REVOKE_DELAY_MS);
  },
};
