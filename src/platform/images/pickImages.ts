import {
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from "expo-image-picker";
import { editImage, type ImageEdit } from "./editImage";

export type PickedImage = {
  /** As base64. */
  data?: string;
  width: number;
  height: number;
  /** In bytes. */
  size: number;
  mime: string;
};

/** Converts a photo on the device to an upright JPEG. */
export async function readImage(uri: string, edit?: ImageEdit): Promise<PickedImage & { data: string }> {
  const { data, width, height } = await editImage(uri, edit);
  const padding = data.match(/=*$/)?.[0].length ?? 0;
  return { data, width, height, size: Math.floor((data.length * 3) / 4) - padding, mime: "image/jpeg" };
}

export type PickerSettings = {
  /** Shows the phone's crop screen. Has no effect in browsers. */
  cropping: boolean;
  includeBase64: boolean;
  /** Maximum size in pixels. */
  within?: { width: number; height: number };
};

export const NO_CAMERA_PERMISSION = "E_NO_CAMERA_PERMISSION";

/** Returns an upright JPEG, or null if the user cancelled. */
export async function pickImage(
  source: "album" | "camera",
  { cropping, includeBase64, within }: PickerSettings,
): Promise<PickedImage | null> {
  if (source === "camera" && !(await requestCameraPermissionsAsync()).granted) {
    throw Object.assign(new Error("Camera permission denied"), { code: NO_CAMERA_PERMISSION });
  }
  const options: ImagePickerOptions = { mediaTypes: ["images"], allowsEditing: cropping, quality: 1 };
  const launch = source === "camera" ? launchCameraAsync : launchImageLibraryAsync;
  const asset = (await launch(options)).assets?.[0];
  if (!asset) return null;
  const { data, ...image } = await readImage(asset.uri, { within });
  return { ...(includeBase64 && { data }), ...image };
}

/** Returns upright JPEGs in the order of selection, or null if the user cancelled. */
export async function pickImages(maxCount: number): Promise<PickedImage[] | null> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: ["images"],
    allowsMultipleSelection: true,
    orderedSelection: true,
    selectionLimit: maxCount,
    quality: 1,
  });
  if (!assets?.length) return null;
  const images: PickedImage[] = [];
  // One at a time, because large images need a lot of memory.
  for (const { uri } of assets) images.push(await readImage(uri));
  return images;
}
