/*
 * Requests the release of restricted content.
 */
import type { ReleaseRequest } from "@/features/myContent/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/**
 * `id` and `type` are split off for the path; `description` and `images` form the body.
 */
export const postRequestReleaseContent = ({
  id,
  type,
  ...request
}: ReleaseRequest & { id: string; type: string }) =>
  ApiInstance.Tavio.post(apiPath`/audits/${type}/${id}/appear`, request);
