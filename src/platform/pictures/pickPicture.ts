import {
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from "expo-image-picker";
import type { PickedImage } from "./PickedImage";
import { readPicture } from "./readPicture";

export type PickerSettings = {
  /** Ends with the phone's own crop screen; browsers have none. */
  cropping: boolean;
  includeBase64: boolean;
  /** The largest size in pixels. */
  within?: { width: number; height: number };
};

export const NO_CAMERA_PERMISSION = "E_NO_CAMERA_PERMISSION";

/** One photo as an upright JPEG, or null when the user left without one. */
export async function pickPicture(
  source: "album" | "camera",
  { cropping, includeBase64, within }: PickerSettings,
): Promise<PickedImage | null> {
  if (source === "camera" && !(await requestCameraPermissionsAsync()).granted) {
    throw Object.assign(new Error("the camera may not be used"), { code: NO_CAMERA_PERMISSION });
  }
  const options: ImagePickerOptions = { mediaTypes: ["images"], allowsEditing: cropping, quality: 1 };
  const launch = source === "camera" ? launchCameraAsync : launchImageLibraryAsync;
  const asset = (await launch(options)).assets?.[0];
  if (!asset) return null;
  const { data, ...picture } = await readPicture(asset.uri, { within });
  return { ...(includeBase64 && { data }), ...picture };
}
