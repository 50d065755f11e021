import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/** Status 409: the name is taken. */
export const getARPGNameExists = (gameId: string, name: string) =>
  ApiInstance.Tavio.get(apiPath`/games/${gameId}/character-cards/name/exists`, { params: { name } });
