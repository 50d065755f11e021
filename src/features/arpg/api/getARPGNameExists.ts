import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/** Fails with status 409 when another card bears the name. */
export const getARPGNameExists = (gameId: string, name: string) =>
  ApiInstance.Tavio.get(apiPath`/games/${gameId}/character-cards/name/exists`, { params: { name } });
