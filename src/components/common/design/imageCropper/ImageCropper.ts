import { ImageCropperModal } from "../ImageCropperModal";

export const ImageCropper = { Modal: ImageCropperModal };
