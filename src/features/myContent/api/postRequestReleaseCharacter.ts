/*
 * Requests the release of a restricted character.
 */
import type { ReleaseRequest } from "@/features/myContent/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/**
 * The id is split off for the path; `description` and the optional `images` form the body.
 */
export const postRequestReleaseCharacter = ({
  characterId,
  ...request
}: ReleaseRequest & { characterId: string }) =>
  ApiInstance.Tavio.post(apiPath`/character-audits/reject/${characterId}/appear`, request);
