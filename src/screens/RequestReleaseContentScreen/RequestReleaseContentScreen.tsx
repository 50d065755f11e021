import { ReleaseRequestForm } from "@/components/myContent/ReleaseRequestForm";
import { postRequestReleaseContent } from "@/features/myContent/api";
import { myCharacterQueryKeys } from "@/features/myContent/queries";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { useUploadRequestContentReleaseImages } from "./useUploadRequestContentReleaseImages";

export default function RequestReleaseContentScreen() {
  const { content } = useRootRoute<"RequestReleaseContentScreen">().params;
  const { sourceId: id, type, moderationInfo } = content;
  const photos = useUploadRequestContentReleaseImages({ content });
  return (
    <ReleaseRequestForm
      moderationStatus={moderationInfo?.moderationStatus}
      photos={photos}
      send={(request) => postRequestReleaseContent({ id, type, ...request })}
      changedKeys={[
        ["getMyContents"],
        myCharacterQueryKeys.getMyContentReleaseRequesteStatus(id, type).queryKey,
      ]}
    />
  );
}
