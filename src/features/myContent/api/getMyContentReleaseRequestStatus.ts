/*
 * Asks whether a release was already requested for content of a given type; the id comes first in
 * the arguments but last in the path.
 */
import type { ReleaseRequestStatus } from "@/features/myContent/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getMyContentReleaseRequestStatus = (id: string, type: string) =>
  ApiInstance.Tavio.get<ReleaseRequestStatus>(apiPath`/audits/${type}/targets/${id}`);
