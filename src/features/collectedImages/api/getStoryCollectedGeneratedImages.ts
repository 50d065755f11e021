/*
 * Fetches one page of a story's generated images. `storyId` is split off for the path, which
 * leaves the cursor params for the query string.
 */
import type { CollectedImagesPage } from "@/features/collectedImages/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

export const getStoryCollectedGeneratedImages = ({
  storyId,
  ...params
}: CursorParams & { storyId: string }) =>
  ApiInstance.Tavio.get<CollectedImagesPage>(apiPath`/collected-images/stories/${storyId}/generated-images`, {
    params,
  });
