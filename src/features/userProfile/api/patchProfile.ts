/*
 * Saves changes to a profile; `params` is the body itself and the id stays in the path.
 */
import type { ProfileChange } from "@/features/userProfile/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const patchProfile = ({ profileId, params }: { profileId: string; params: ProfileChange }) =>
  ApiInstance.Tavio.patch(apiPath`/profiles/${profileId}`, params);
