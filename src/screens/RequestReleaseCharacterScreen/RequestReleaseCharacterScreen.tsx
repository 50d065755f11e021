import { ReleaseRequestForm } from "@/components/myContent/ReleaseRequestForm";
import { postRequestReleaseCharacter } from "@/features/myContent/api";
import { myCharacterQueryKeys } from "@/features/myContent/queries";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { useUploadRequestReleaseImages } from "./useUploadRequestReleaseImages";

export default function RequestReleaseCharacterScreen() {
  const { character } = useRootRoute<"RequestReleaseCharacterScreen">().params;
  const characterId = character._id;
  const photos = useUploadRequestReleaseImages({ character });
  return (
    <ReleaseRequestForm
      moderationStatus={character.blockedInfo?.moderationStatus}
      photos={photos}
      send={(request) => postRequestReleaseCharacter({ characterId, ...request })}
      changedKeys={[myCharacterQueryKeys.getMyCharacterReleaseRequesteStatus(characterId).queryKey]}
    />
  );
}
