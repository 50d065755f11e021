/*
 * Groups the modal under one name, for use as `ImageCropper.Modal`.
 */
import { ImageCropperModal } from "@/components/common/design/ImageCropperModal";

export const ImageCropper = { Modal: ImageCropperModal };
