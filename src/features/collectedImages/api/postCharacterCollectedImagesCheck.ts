import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/** Tells that the newly collected pictures have been looked at. */
export const postCharacterCollectedImagesCheck = ({ characterId }: { characterId: string }) =>
  ApiInstance.Tavio.post<void>(apiPath`/collected-images/characters/${characterId}/check`);
