import { launchImageLibraryAsync } from "expo-image-picker";
import type { PickedImage } from "./PickedImage";
import { readPicture } from "./readPicture";

/** Several photos of the album as upright JPEGs, in the order of choosing; null when the user left without one. */
export async function pickPictures(most: number): Promise<PickedImage[] | null> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: ["images"],
    allowsMultipleSelection: true,
    orderedSelection: true,
    selectionLimit: most,
    quality: 1,
  });
  if (!assets?.length) return null;
  const pictures: PickedImage[] = [];
  // One after another: a phone has no room for several large ones at once.
  for (const { uri } of assets) pictures.push(await readPicture(uri));
  return pictures;
}
