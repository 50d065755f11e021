/*
 * Fetches one page of a character's generated images. `characterId` goes into the path, and the
 * remaining cursor params become the query string.
 */
import type { CollectedImagesPage } from "@/features/collectedImages/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

export const getCharacterCollectedGeneratedImages = ({
  characterId,
  ...params
}: CursorParams & { characterId: string }) =>
  ApiInstance.Tavio.get<CollectedImagesPage>(
    apiPath`/collected-images/characters/${characterId}/generated-images`,
    { params },
  );
