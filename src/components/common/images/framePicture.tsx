/*
 * Lets the user frame a part of a picture in a popup and reads that part as a new picture. The
 * callbacks only note the choice and close the popup; the cropping follows once `show` has
 * resolved.
 */
import type { CropState } from "@/components/common/design/imageCropper/CropState";
import { getCropRegion } from "@/components/common/design/imageCropper/cropGeometry";
import { ImageCropperView } from "@/components/common/design/imageCropper/ImageCropperView";
import { createPopup } from "@/components/common/popups/core/createPopup";
import type { PickedImage } from "@/platform/pictures/PickedImage";
import { readPicture } from "@/platform/pictures/readPicture";

type Size = { width: number; height: number };

const Cropper = createPopup(ImageCropperView);

/** Stands in for the crop screen that phones have: the part that was framed, or null when nobody wanted it. */
export async function framePicture(picture: PickedImage, within: Size): Promise<PickedImage | null> {
  let framed: CropState | undefined;
  // `framed` is read right after this, so the promise has to last until the popup is closed.
  await Cropper.show({
    image: picture,
    aspect: { w: within.width, h: within.height },
    title: "영역 선택",
    onCancel: () => void Cropper.hide(),
    onConfirm(state) {
      // Set before hiding, so that the state is there when `show` resolves.
      framed = state;
      void Cropper.hide();
    },
  });
  // Cancelling leaves `framed` undefined and so ends here.
  if (!framed) return null;
  const region = getCropRegion({
    ...framed,
    imageNativeWidth: picture.width,
    imageNativeHeight: picture.height,
  });
  // The source is rebuilt from the base64 data, so the picture must have been picked with it.
  return readPicture(`data:${picture.mime};base64,${picture.data}`, { region, within });
}
