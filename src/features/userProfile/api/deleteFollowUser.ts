/*
 * Ends the following of a profile; the path identifies it, so no body is needed.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const deleteFollowUser = ({ profileId }: { profileId: string }) =>
  ApiInstance.Tavio.delete<void>(apiPath`/profiles/${profileId}/follow`);
