/*
 * Shows the cropper in a fading layer while `visible` is true; closing the layer calls the same
 * `onCancel` as the view gets, and the parent must then clear `visible`.
 */
import { LayerPortal } from "@/components/common/layers/LayerPortal";
import { ImageCropperView, type ImageCropperViewProps } from "./imageCropper/ImageCropperView";

export type ImageCropperModalProps = ImageCropperViewProps & { visible: boolean };

/** Returns the chosen region; doesn't crop the image itself. */
export const ImageCropperModal = ({ visible, ...props }: ImageCropperModalProps) => (
  <LayerPortal isOpen={visible} onClose={props.onCancel} fades>
    <ImageCropperView {...props} />
  </LayerPortal>
);

export const ImageCropper = { Modal: ImageCropperModal };
