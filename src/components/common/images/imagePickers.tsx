/*
 * Picks images from the album or the camera, and leads the user to the settings when access is
 * refused. The four single pickers all run through `pick`, which turns failures into a message and
 * null. Cropping happens in the phone's picker, or in a browser through a dialog that opens after
 * picking. The multiple picker shares the permission check and the settings dialog.
 */
import { requestMediaLibraryPermissionsAsync } from "expo-image-picker";
import { Linking, Platform } from "react-native";
import { type CropState, getCropRegion } from "@/components/common/design/imageCropper/cropGeometry";
import { ImageCropperView } from "@/components/common/design/imageCropper/ImageCropperView";
import { createPopup } from "@/components/common/popups/core/createPopup";
import { Dialog } from "@/components/common/popups/Dialog";
import { useToast } from "@/components/common/popups/useToast";
import type { PickedImage } from "@/platform/images/pickImages";
import {
  NO_CAMERA_PERMISSION,
  type PickerSettings,
  pickImage,
  pickImages,
  readImage,
} from "@/platform/images/pickImages";

const requestPermission = async () => (await requestMediaLibraryPermissionsAsync()).granted;

/**
 * Hands out the same function on each render, so it can be a dependency of an effect without
 * causing reruns.
 */
const useGalleryReadPermission = () => requestPermission;

/** Offers to open the system settings, where a refused permission can be granted. */
const showPermissionDialog = (facility: "앨범" | "카메라") =>
  void Dialog.show({
    title: `${facility} 접근 권한이 필요해요`,
    description: "아래 '설정' 버튼을 눌러 허용할 수 있어요.",
    primaryActionLabel: "설정",
    secondaryActionLabel: "취소",
    onPressPrimaryAction: () => Linking.openSettings(),
  });

const Cropper = createPopup(ImageCropperView);

/** Phones crop within their picker; this dialog does it in browsers. Resolves to null when cancelled. */
async function cropInDialog(image: PickedImage, within: Size): Promise<PickedImage | null> {
  let framed: CropState | undefined;
  // The code below relies on this promise lasting until the popup is hidden, as `framed` is filled
  // in by a callback in between.
  await Cropper.show({
    image,
    aspect: { w: within.width, h: within.height },
    title: "영역 선택",
    // Leaves `framed` undefined, which becomes null below.
    onCancel: () => void Cropper.hide(),
    onConfirm(state) {
      framed = state;
      void Cropper.hide();
    },
  });
  if (!framed) return null;
  const region = getCropRegion({
    ...framed,
    imageNativeWidth: image.width,
    imageNativeHeight: image.height,
  });
  // The image's base64 data is the source here, which is why `pickWithCrop` asks for
  // `includeBase64`. `within` is used twice: for the aspect of the frame and for reading the
  // result.
  return readImage(`data:${image.mime};base64,${image.data}`, { region, within });
}

type Size = { width: number; height: number };
type Options = Partial<PickerSettings>;

/** Resolve to null without an image, after an error message unless the user cancelled. */
export function useSingleImageCropPicker() {
  const mayReadGallery = useGalleryReadPermission();
  const toast = useToast();

  async function pick(source: "album" | "camera", settings: PickerSettings): Promise<PickedImage | null> {
    try {
      // Only the album is checked beforehand. A refused camera shows up as an error with its own
      // code in the `catch`.
      if (source === "album" && !(await mayReadGallery())) {
        showPermissionDialog("앨범");
        return null;
      }
      // The `await` matters: with a bare `return` a rejection would go to the caller and pass by
      // the `catch`.
      return await pickImage(source, settings);
    } catch (error) {
      if ((error as { code?: string }).code === NO_CAMERA_PERMISSION) showPermissionDialog("카메라");
      else toast({ title: "열 수 없는 파일이에요. 다른 사진을 골라 주세요" });
      return null;
    }
  }

  async function pickWithCrop(source: "album" | "camera", within: Size, options?: Options) {
    // The caller's options come last and win over both defaults.
    const settings = { cropping: true, includeBase64: true, ...options };
    // On phones `within` joins the settings and one call does everything. In a browser it is kept
    // for the dialog instead.
    if (Platform.OS !== "web") return pick(source, { within, ...settings });
    const image = await pick(source, settings);
    // Without an image the null is passed on and no dialog opens.
    return image && cropInDialog(image, within);
  }

  return {
    pickImageWithCrop: (within: Size, options?: Options) => pickWithCrop("album", within, options),
    pickImage: (options?: Options) => pick("album", { cropping: false, includeBase64: true, ...options }),
    openCameraWithCrop: (within: Size, options?: Options) => pickWithCrop("camera", within, options),
    // Unlike the other three, this one leaves out the base64 data unless `options` asks for it.
    openCamera: (options?: Options) => pick("camera", { cropping: false, includeBase64: false, ...options }),
  };
}

/** Resolves to an empty list when cancelled. */
export function useMultipleImagePicker() {
  const mayReadGallery = useGalleryReadPermission();
  return async ({ maxFiles = 100 }: { maxFiles?: number } = {}): Promise<PickedImage[] | undefined> => {
    try {
      // A null from `pickImages` becomes undefined, which is also the result after a refused
      // permission or an error, so callers have a single case to check.
      if (await mayReadGallery()) return (await pickImages(maxFiles)) ?? undefined;
      showPermissionDialog("앨범");
    } catch (error) {
      if ((error as { code?: string }).code === NO_CAMERA_PERMISSION) showPermissionDialog("카메라");
    }
  };
}
