/*
 * Fetches one page of the images that belong to a story's starting set. The path takes the set's
 * id, not the story's, and the cursor params form the query.
 */
import type { CollectedImagesPage } from "@/features/collectedImages/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

export const getStoryCollectedImagesWithStartingSet = ({
  startingSetId,
  ...params
}: CursorParams & { startingSetId: string }) =>
  ApiInstance.Tavio.get<CollectedImagesPage>(
    apiPath`/collected-images/story-starting-sets/${startingSetId}/images`,
    { params },
  );
