import { editPicture, type PictureEdit } from "./editPicture";
import type { PickedImage } from "./PickedImage";

/** A photo of the phone as an upright JPEG. */
export async function readPicture(uri: string, edit?: PictureEdit): Promise<PickedImage & { data: string }> {
  const { data, width, height } = await editPicture(uri, edit);
  const padding = data.match(/=*$/)?.[0].length ?? 0;
  return { data, width, height, size: Math.floor((data.length * 3) / 4) - padding, mime: "image/jpeg" };
}
