/*
 * Starts following a profile; the path identifies it, so no body is sent.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const postFollowUser = ({ profileId }: { profileId: string }) =>
  ApiInstance.Tavio.post<void>(apiPath`/profiles/${profileId}/follow`);
