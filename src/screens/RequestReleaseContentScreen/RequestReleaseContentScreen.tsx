/*
 * Asks for the release of a moderated content item through the shared form. Both the list of
 * contents and the item's release status depend on the request, so the keys of both queries are
 * handed over as stale.
 */
import { ReleaseRequestForm } from "@/components/myContent/ReleaseRequestForm";
import { useUploadImages } from "@/components/reports/ReportImagePicker";
import { postContentReleaseRequestImage, postRequestReleaseContent } from "@/features/myContent/api";
import { myCharacterQueryKeys } from "@/features/myContent/queries";
import type { MyContentItem } from "@/features/myContent/records";
import { useRootRoute } from "@/services/navigation/useRootRoute";

const useUploadRequestContentReleaseImages = ({ content }: { content: MyContentItem }) =>
  useUploadImages({
    // Images are posted under the source id alone, without the content's type.
    postImage: async ({ image }) =>
      (await postContentReleaseRequestImage({ id: content.sourceId, image })).url,
  });

export default function RequestReleaseContentScreen() {
  const { content } = useRootRoute<"RequestReleaseContentScreen">().params;
  // The request and the status key both need `type` along with the id, so the two must be passed
  // together.
  const { sourceId: id, type, moderationInfo } = content;
  const photos = useUploadRequestContentReleaseImages({ content });
  return (
    <ReleaseRequestForm
      moderationStatus={moderationInfo?.moderationStatus}
      photos={photos}
      send={(request) => postRequestReleaseContent({ id, type, ...request })}
      staleKeys={[
        ["getMyContents"],
        myCharacterQueryKeys.getMyContentReleaseRequesteStatus(id, type).queryKey,
      ]}
    />
  );
}
