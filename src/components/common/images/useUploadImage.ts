/*
 * Gives a component a function that uploads an image string. Errors thrown by the request end here
 * as a toast, so the promise still resolves and callers must test for "" rather than catch.
 */
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { postCommonImageUpload, type UploadServiceType } from "@/services/imageUpload";

type Options = { serviceType: UploadServiceType; skipModeration?: boolean };

/** Resolves to the uploaded image's address, or "" after a failure. */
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
