/*
 * Saves pictures through the browser's own downloads, so both permission methods answer "granted"
 * without asking. The path that download() returns is an object URL, which keeps the picture in
 * memory until save() has used it and its timer has run out.
 */
import type { MediaPermission } from "./records";

/** The browser reads it after the click. */
const KEPT_MS = 60_000;

/** A drawing becomes a photo, as its name will say. */
async function toPhoto(picture: Blob, extension: string): Promise<Blob> {
  const type = `image/${extension}`;
  // Only a differing type goes through the canvas, which would otherwise encode the picture a
  // second time.
  if (picture.type === type) return picture;
  const image = new Image();
  const address = URL.createObjectURL(picture);
  try {
    image.src = address;
    // Waits until the size and pixels are there; a picture that can't be read rejects here.
    await image.decode();
    const canvas = document.createElement("canvas");
    canvas.width = image.naturalWidth;
    canvas.height = image.naturalHeight;
    canvas.getContext("2d")?.drawImage(image, 0, 0);
    const photo = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, type));
    if (!photo) throw new Error("The picture can't be converted");
    return photo;
  } finally {
    URL.revokeObjectURL(address);
  }
}

/** A browser saves photos as downloads. */
export const photoLibrary = {
  checkPermission: async (): Promise<MediaPermission> => "granted",
  requestPermission: async (): Promise<MediaPermission> => "granted",

  async download(url: string, extension: string): Promise<string> {
    const answer = await fetch(url);
    // fetch also resolves for answers such as 404, so the status needs its own check.
    if (!answer.ok) throw new Error(`The picture can't be fetched: ${answer.status}`);
    return URL.createObjectURL(await toPhoto(await answer.blob(), extension));
  },

  async save(path: string, albumName: string): Promise<void> {
    // An object URL shows no file type, so the blob is read back for it.
    const { type } = await (await fetch(path)).blob();
    const link = document.createElement("a");
    link.href = path;
    link.download = `${albumName}.${type.replace("image/", "")}`;
    link.click();
    setTimeout(() => URL.revokeObjectURL(path), KEPT_MS);
  },
};
