/*
 * Asks whether the release of a character has already been requested, which the result tells in
 * `alreadyAppeared`.
 */
import type { ReleaseRequestStatus } from "@/features/myContent/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getMyCharacterReleaseRequestStatus = (id: string) =>
  ApiInstance.Tavio.get<ReleaseRequestStatus>(apiPath`/character-audits/reject/${id}`);
