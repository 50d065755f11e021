/*
 * Uploads each picked image under the character's id and passes on only the `url` of the response.
 */
import { useUploadImages } from "@/components/reports/ReportImagePicker";
import { postCharacterReleaseRequestImage } from "@/features/myContent/api";

export const useUploadRequestReleaseImages = ({ character }: { character: { _id: string } }) =>
  useUploadImages({
    postImage: async ({ image }) =>
      (await postCharacterReleaseRequestImage({ characterId: character._id, image })).url,
  });
