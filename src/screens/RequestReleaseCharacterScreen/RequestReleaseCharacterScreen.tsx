/*
 * Lets a creator ask for the release of a blocked character. The shared form gets everything
 * specific to characters from here: the image upload, the request, and the key of the release
 * status query, which a sent request makes out of date.
 */
import { ReleaseRequestForm } from "@/components/myContent/ReleaseRequestForm";
import { useUploadImages } from "@/components/reports/ReportImagePicker";
import { postCharacterReleaseRequestImage, postRequestReleaseCharacter } from "@/features/myContent/api";
import { myCharacterQueryKeys } from "@/features/myContent/queries";
import { useRootRoute } from "@/services/navigation/useRootRoute";

const useUploadRequestReleaseImages = ({ character }: { character: { _id: string } }) =>
  useUploadImages({
    // The form's photos need only the address of the stored image, so the rest of the response is
    // dropped.
    postImage: async ({ image }) =>
      (await postCharacterReleaseRequestImage({ characterId: character._id, image })).url,
  });

export default function RequestReleaseCharacterScreen() {
  // `blockedInfo` can be missing, in which case the form gets an undefined moderation status.
  const { character } = useRootRoute<"RequestReleaseCharacterScreen">().params;
  const characterId = character._id;
  const photos = useUploadRequestReleaseImages({ character });
  return (
    <ReleaseRequestForm
      moderationStatus={character.blockedInfo?.moderationStatus}
      photos={photos}
      send={(request) => postRequestReleaseCharacter({ characterId, ...request })}
      staleKeys={[myCharacterQueryKeys.getMyCharacterReleaseRequesteStatus(characterId).queryKey]}
    />
  );
}
