import { useUploadImage } from "@/components/common/images/useUploadImage";
import type { UploadServiceType } from "@/services/imageUpload";
import { useUploadImages } from "./useUploadImages";

/** The photos of a report. Moderators must see what is reported, so nothing is sorted out before. */
export function useUploadReportImages(serviceType: UploadServiceType) {
  const upload = useUploadImage({ serviceType, skipModeration: true });
  return useUploadImages({ postImage: ({ image }) => upload(image) });
}
