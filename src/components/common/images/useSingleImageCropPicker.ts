/*
 * Offers four ways to get one photo, from the album or the camera, with or without cropping. They
 * share `pick`, which answers a refusal with the settings dialog and other errors with a toast,
 * and gives null after both. Phones crop within the picker, while browsers pass the picked photo
 * on to `framePicture`.
 */
import { Platform } from "react-native";
import { useToast } from "@/components/common/popups/useToast";
import type { PickedImage } from "@/platform/pictures/PickedImage";
import { NO_CAMERA_PERMISSION, type PickerSettings, pickPicture } from "@/platform/pictures/pickPicture";
import { framePicture } from "./framePicture";
import { showPermissionDialog } from "./showPermissionDialog";
import { useGalleryReadPermission } from "./useGalleryReadPermission";

type Size = { width: number; height: number };
type Options = Partial<PickerSettings>;

/** Pickers of one photo. Each gives null when there is none, having said why where the person didn't just leave. */
export function useSingleImageCropPicker() {
  const mayReadGallery = useGalleryReadPermission();
  const toast = useToast();

  async function pick(source: "album" | "camera", settings: PickerSettings): Promise<PickedImage | null> {
    try {
      // The camera isn't checked here; its refusal arrives as an error in the `catch`.
      if (source === "album" && !(await mayReadGallery())) {
        showPermissionDialog("앨범");
        return null;
      }
      // Awaited here, as otherwise a rejection would leave the function without reaching the
      // `catch`.
      return await pickPicture(source, settings);
    } catch (error) {
      if ((error as { code?: string }).code === NO_CAMERA_PERMISSION) showPermissionDialog("카메라");
      else toast({ title: "열 수 없는 파일이에요. 다른 사진을 골라 주세요" });
      return null;
    }
  }

  async function pickWithCrop(source: "album" | "camera", within: Size, options?: Options) {
    // `options` can override both defaults, but in a browser `framePicture` needs the base64 data.
    const settings = { cropping: true, includeBase64: true, ...options };
    if (Platform.OS !== "web") return pick(source, { within, ...settings });
    const picture = await pick(source, settings);
    // A null ends the call before the cropper opens.
    return picture && framePicture(picture, within);
  }

  return {
    pickImageWithCrop: (within: Size, options?: Options) => pickWithCrop("album", within, options),
    pickImage: (options?: Options) => pick("album", { cropping: false, includeBase64: true, ...options }),
    openCameraWithCrop: (within: Size, options?: Options) => pickWithCrop("camera", within, options),
    // Gives no base64 data by default, unlike the three above.
    openCamera: (options?: Options) => pick("camera", { cropping: false, includeBase64: false, ...options }),
  };
}
