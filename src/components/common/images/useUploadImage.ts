import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { postCommonImageUpload, type UploadServiceType } from "@/services/imageUpload";

type Options = { serviceType: UploadServiceType; skipModeration?: boolean };

/** Gives a function that uploads a picture and resolves with its address, or with "" when that failed. */
export function useUploadImage({ serviceType, skipModeration = false }: Options) {
  const { handleErrorWithToast } = useApiErrorHandler();
  return async (image = ""): Promise<string> => {
    try {
      const { url } = await postCommonImageUpload({ image, serviceType, skipModeration });
      return url;
    } catch (error) {
      handleErrorWithToast(error);
      return "";
    }
  };
}
