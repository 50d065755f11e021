/*
 * Uploads each picked image under the content's `sourceId` and keeps only the `url` of the
 * response as the result.
 */
import { useUploadImages } from "@/components/reports/ReportImagePicker";
import { postContentReleaseRequestImage } from "@/features/myContent/api";
import type { MyContentItem } from "@/features/myContent/records";

export const useUploadRequestContentReleaseImages = ({ content }: { content: MyContentItem }) =>
  useUploadImages({
    postImage: async ({ image }) =>
      (await postContentReleaseRequestImage({ id: content.sourceId, image })).url,
  });
